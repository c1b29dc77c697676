/*
 * Draws a letter key that appears in two places: on the keyboard and, once placed, in a hole of
 * the word. Both buttons share one `TaskKey`, whose placement decides how they look, and a tap on
 * either calls its `click`. They listen for key clicks, so that a tap on one also redraws the
 * other.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { TaskKey } from '@/tasks/TaskKey';
import { Clickable } from '@/view/Clickable';
import { StyledText } from '@/view/StyledText';
import { logTaskPress } from './logTaskPress';

interface Props {
  taskKey: TaskKey;
  sf?: number;
  /** Stands in a hole of the word. */
  fromAnswerSection?: boolean;
  /** On the keyboard, with what lies between the keys. */
  width?: number;
  height?: number;
}

/**
 * Serves as border, fill and letter colour at once. The letter becomes invisible but still takes
 * up its room, so the key leaves a blank in its place.
 */
const USED = '#f0f0f0';

/** A letter to tap. */
export class TaskKeyboardButton extends SubComponent<Props> {
  override subTo: Events = 'Key-option was clicked';

  /**
   * An arrow function, so that `this` still points to the component when the handler is called
   * from outside.
   */
  press = () => {
    const { taskKey } = this.props;
    logTaskPress(`TkKbBtn ${taskKey.getStr()}`);
    taskKey.click();
  };

  override render() {
    const { taskKey, sf = 1, fromAnswerSection, width, height } = this.props;
    // A placed key is blank on the keyboard but normal in the word. Its blank can still be tapped.
    const isUsed = !!taskKey.segmentPlacement && !fromAnswerSection;
    return (
      <Clickable
        label={`Key ${taskKey.getStr()}${taskKey.getIndex()}`}
        onPress={this.press}
        // It takes back letter after letter. What it has just typed stays.
        isRepeatable={!!taskKey.segmentPlacement}
        style={{
          width,
          height,
          paddingHorizontal: cw(fromAnswerSection ? 0 : 2),
          paddingVertical: cw(fromAnswerSection ? 0 : 2),
        }}
      >
        <View
          style={{
            flexGrow: 1,
            alignItems: 'center',
            justifyContent: 'center',
            paddingHorizontal: cw(4) * sf,
            borderWidth: 1,
            borderRadius: cw(6) * sf,
            borderColor: isUsed ? USED : '#D5D7DA',
            backgroundColor: isUsed ? USED : 'white',
          }}
        >
          <StyledText
            text={taskKey.getStr()}
            selectable={false}
            style={{ fontFamily: 'normal', fontSize: fs(16) * sf, color: isUsed ? USED : '#011E2B' }}
          />
        </View>
      </Clickable>
    );
  }
}
