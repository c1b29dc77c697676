import { startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { getModuleRows } from './getModuleRows';
import { ModuleBox } from './ModuleBox';

/** As many as a screen can show. */
const FIRST_ROWS = 4;

/** Every module of the course. The first ones follow what stands above them, then the long rest, so nobody waits. */
export function ModuleList({ marginTop }: { marginTop: number }) {
  const [rowCount, setRowCount] = useState(0);
  useEffect(() => startTransition(() => setRowCount(rowCount ? Number.POSITIVE_INFINITY : FIRST_ROWS)), [rowCount]);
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
