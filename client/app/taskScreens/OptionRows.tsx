/*
 * Renders the options of the active task as centred rows of word buttons. The rows come from the
 * task, are laid out again to fit the screen, and share one text scale. Once the answer is
 * submitted the buttons stay just for single-pick tasks.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Task_Options } from '@/tasks/Task_Options';
import { getSizeParams } from './getSizeParams';
import { layOutOptionRows } from './layOutOptionRows';
import { optionRowGap } from './optionRowHeight';
import { TextOption } from './TextOption';

/** The word buttons of the task on screen. */
export class OptionRows extends SubComponent<{ showAsHoleWhenSelected?: boolean }> {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    const task = gState.activeTask!;
    // Stays undefined for tasks of another class, whose buttons therefore vanish on submission.
    const optionTask = task instanceof Task_Options ? task : undefined;
    // A single pick shows by itself what was right; other answers are repeated above.
    if (task.answerHasBeenSubmitted() && !optionTask?.userCanOnlySelectOneOption()) return null;
    // False if the task has no such method, undefined if it has no rows; both end in the error.
    const optionRows = 'getOptionRows' in task && task.getOptionRows();
    if (!optionRows) throw new Error('2c33e0ec24');
    const { rows, textScale } = layOutOptionRows(optionRows);
    // Numbers run on across the rows: after a first row of three, the second starts with 4.
    const options = rows.flat();
    return (
      <View style={{ marginTop: getSizeParams().getMarginTopOptionRows() }}>
        {rows.map((row, i) => (
          <View key={i} style={{ flexDirection: 'row', justifyContent: 'center' }}>
            {row.map((option) => (
              <TextOption
                key={options.indexOf(option)}
                option={option}
                buttonNumber={options.indexOf(option) + 1}
                textScale={textScale}
                marginBottom={optionRowGap()}
                dontShowSelectedOptions={optionTask?.answerFormatIsSignSequence()}
                showAsHoleWhenSelected={this.props.showAsHoleWhenSelected}
              />
            ))}
          </View>
        ))}
      </View>
    );
  }
}
