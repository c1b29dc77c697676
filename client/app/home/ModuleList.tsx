import { useDeferredValue } from 'react';
import { View } from 'react-native';
import { getModuleRows } from './getModuleRows';
import { ModuleBox } from './ModuleBox';

/** As many as a screen can show. The long rest follows bit by bit, so that the page stands at once. */
const FIRST_ROWS = 4;

/** Every module of the course. */
export function ModuleList({ marginTop }: { marginTop: number }) {
  const rowCount = useDeferredValue(Number.POSITIVE_INFINITY, FIRST_ROWS);
  return (
    <View style={{ marginTop }}>
      {getModuleRows()
        .slice(0, rowCount)
        .map((modules) => (
          <View key={modules[0]!.getId()} style={{ flexDirection: 'row', justifyContent: 'center' }}>
            {modules.map((module) => (
              <ModuleBox key={module.getId()} module={module} />
            ))}
          </View>
        ))}
    </View>
  );
}
