/*
 * Renders the letter keys of the active spelling task in centred rows, and nothing once the answer
 * is submitted.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Task_Spell } from '@/tasks/Task_Spell';
import { getActiveTask } from './getActiveTask';
import { getSizeParams } from './getSizeParams';
import { getKeyboardRows, keySize } from './keyboardRows';
import { TaskKeyboardButton } from './TaskKeyboardButton';

/** The letters to spell with. */
export class TaskKeyboard extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  /**
   * React keys use the index of the letter key, as the same letter can occur more than once. The
   * size handed on is that of the whole touch area, with the space between the keys inside it.
   */
  override render() {
    if (gState.activeTask?.answerHasBeenSubmitted()) return null;
    return (
      <View style={{ marginTop: getSizeParams().getMarginTopOptionRows() }}>
        {getKeyboardRows(getActiveTask(Task_Spell)).map((row, i) => (
          <View key={i} style={{ flexDirection: 'row', justifyContent: 'center' }}>
            {row.map((key) => (
              <TaskKeyboardButton key={key.getIndex()} taskKey={key} width={keySize()} height={keySize()} />
            ))}
          </View>
        ))}
      </View>
    );
  }
}
