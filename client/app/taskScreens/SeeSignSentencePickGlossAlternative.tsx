import { View } from 'react-native';
import { Task_Options } from '@/tasks/Task_Options';
import { getActiveTask } from './getActiveTask';
import { getSizeParams } from './getSizeParams';
import { layOutOptionRows } from './layOutOptionRows';
import { MainLuBox } from './MainLuBox';
import { optionRowGap } from './optionRowHeight';
import { TextOption } from './TextOption';

/** In which order were the signs? */
export const SeeSignSentencePickGlossAlternative = () => (
  <>
    <MainLuBox />
    <GlossOptionsSection />
  </>
);

function GlossOptionsSection() {
  const options = getActiveTask(Task_Options).getOptions();
  const { textScale } = layOutOptionRows(options.map((option) => [option]));
  return (
    <View style={{ alignItems: 'center', marginTop: getSizeParams().getMarginTopOptionRows() }}>
      {options.map((option, i) => (
        <TextOption key={i} option={option} textScale={textScale} marginBottom={optionRowGap()} />
      ))}
    </View>
  );
}
