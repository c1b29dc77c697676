/*
 * Draws one answer of a yes-or-no task as a round icon with its word below, and hands a press to
 * the task. The choice isn't kept here: each render reads it from the active task, and the icon,
 * colours and checked state follow from it.
 */
import { cw } from '@/core/cw';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { getActiveTask } from './getActiveTask';
import { logTaskPress } from './logTaskPress';

/**
 * `icon` is only the stem: 'Active' or 'Inactive' is added when drawn, as in
 * TaskAsset_YesIconActive. The two hotkey lists must not overlap, or one key would stand for both
 * answers.
 */
const answers: Record<'yes' | 'no', { textId: TextId; icon: string; hotkeys: string[] }> = {
  yes: { textId: 'Yes', icon: 'TaskAsset_YesIcon', hotkeys: ['y', 'j', '1', 'a'] },
  no: { textId: 'No', icon: 'TaskAsset_NoIcon', hotkeys: ['n', '2', 'b'] },
};

/** One of the two answers. */
export function YesOrNoIcon({ id }: { id: keyof typeof answers }) {
  // Throws if another kind of task is active.
  const task = getActiveTask(Task_YesOrNo);
  const isYes = id === 'yes';
  const isChosen = isYes ? task.userHasAnsweredYes() : task.userHasAnsweredNo();
  const { textId, icon, hotkeys } = answers[id];
  const press = () => {
    logTaskPress(`STA-YoN ${id}`);
    if (isYes) task.clickYes();
    else task.clickNo();
  };
  return (
    <Clickable
      label={`Answer ${id}`}
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      aria-label={transText(textId)}
      hotkeys={hotkeys}
      onPress={press}
      style={{ marginHorizontal: cw(24) }}
    >
      <Div sizeCW={64} makeRound borderWidthCW={2} borderColor={isChosen ? '#7CE0E7' : '#EDEFF2'} putContentCenter>
        <Div sourceId={`${icon}${isChosen ? 'Active' : 'Inactive'}`} sizeCW={36} />
      </Div>
      <Div
        textId={textId}
        makeBold
        fontSizeFS={16}
        lineHeightFS={16}
        textAlignCenter
        marginTopCW={6}
        color={isChosen ? '#011E2B' : '#686D73'}
      />
    </Clickable>
  );
}
