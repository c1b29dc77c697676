/*
 * Draws one segment of the word being spelled: fixed letters as text, a hole as a bar with the key
 * the learner has put above it. It listens for answer-state changes, so a hole fills or empties by
 * itself.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { SpellTaskSegment } from '@/tasks/SpellTaskSegment';
import { StyledText } from '@/view/StyledText';
import { TaskKeyboardButton } from './TaskKeyboardButton';

export const EMPTY_HOLE = '#e6e8eb';

/** Letters that are given, or a hole for one. */
export class SpellAnswerElement extends SubComponent<{ segment: SpellTaskSegment; sf?: number }> {
  override subTo: Events = 'Task answer-state was changed';

  override render() {
    const { segment, sf = 1 } = this.props;
    if (!segment.getIfHole()) {
      const style = { fontFamily: 'normal', fontSize: fs(15) * sf, marginBottom: cw(4) * sf };
      return <StyledText text={segment.getStr()} style={style} />;
    }
    // An empty hole keeps the same width and height as a filled one, so the word does not jump
    // while typing. Only the bar changes colour, to white under a key.
    const key = segment.getHoleContent();
    return (
      <View style={{ alignItems: 'center', width: cw(28) * sf }}>
        <View style={{ height: cw(26) * sf, justifyContent: 'flex-end' }}>
          {key && <TaskKeyboardButton key={key.getIndex()} taskKey={key} sf={sf} fromAnswerSection />}
        </View>
        <View style={{ width: cw(20) * sf, height: 3, backgroundColor: key ? 'white' : EMPTY_HOLE }} />
      </View>
    );
  }
}
