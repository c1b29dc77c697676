import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { SubComponent } from '@/core/SubComponent';
import { Task_Spell } from '@/tasks/Task_Spell';
import { getActiveTask } from './getActiveTask';
import { getSizeParams } from './getSizeParams';
import { TaskKeyboardButton } from './TaskKeyboardButton';

const KEY_SIZE = 40;
const HEIGHT = 105;

/** The letters to spell with. */
export class TaskKeyboard extends SubComponent {
  override subTo = 'Task-answer was submitted';

  override render() {
    if (gState.activeTask?.answerHasBeenSubmitted()) return null;
    const keyRows = getActiveTask(Task_Spell).getKeyRows();
    const width = Math.min(cw(KEY_SIZE), cw(363) / Math.max(...keyRows.map((row) => row.length)));
    const height = cw(Math.min(KEY_SIZE, HEIGHT / keyRows.length));
    return (
      <View style={{ marginTop: getSizeParams().getMarginTopOptionRows() }}>
        {keyRows.map((row, i) => (
          <View key={i} style={{ flexDirection: 'row', justifyContent: 'center' }}>
            {row.map((key) => (
              <TaskKeyboardButton key={key.getIndex()} taskKey={key} width={width} height={height} />
            ))}
          </View>
        ))}
      </View>
    );
  }
}
