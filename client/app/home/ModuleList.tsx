import { View } from 'react-native';
import { getModuleRows } from './getModuleRows';
import { ModuleBox } from './ModuleBox';

/** Every module of the course. */
export const ModuleList = ({ marginTop }: { marginTop: number }) => (
  <View style={{ marginTop }}>
    {getModuleRows().map((modules) => (
      <View key={modules[0]!.getId()} style={{ flexDirection: 'row', justifyContent: 'center' }}>
        {modules.map((module) => (
          <ModuleBox key={module.getId()} module={module} />
        ))}
      </View>
    ))}
  </View>
);
