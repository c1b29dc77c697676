/*
 * Shows the signed sentence and, below it, its gloss alternatives as buttons. The sentences are
 * laid out in rows by a helper that also returns one text scale for all of them.
 */
import { View } from 'react-native';
import { Task_Options } from '@/tasks/Task_Options';
import { getActiveTask } from './getActiveTask';
import { getSizeParams } from './getSizeParams';
import { layOutSentences } from './layOutOptionRows';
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
  // Keys are taken from this list and not from the rows, so a button keeps its identity if the
  // layout moves it to another row.
  const options = getActiveTask(Task_Options).getOptions();
  const { rows, textScale } = layOutSentences(options);
  return (
    <View style={{ alignItems: 'center', marginTop: getSizeParams().getMarginTopOptionRows() }}>
      {rows.map((row, i) => (
        <View key={i} style={{ flexDirection: 'row' }}>
          {row.map((option) => (
            <TextOption
              key={options.indexOf(option)}
              option={option}
              textScale={textScale}
              marginBottom={optionRowGap()}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
