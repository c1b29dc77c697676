/*
 * Draws one button from the entry that getBottomBarButton holds for its id: the entry gives the
 * text, icon, hotkeys, events and the action. The active state is worked out once per drawing and
 * handed to icon and text, so the two agree.
 */
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { type BottomBarButtonId, getBottomBarButton } from './bottomBarButtons';
import { logTaskPress } from './logTaskPress';

interface LookProps {
  id: BottomBarButtonId;
  isActive: boolean;
}

/** A control of the bar under a lesson. */
export class BottomBarButton extends SubComponent<{ id: BottomBarButtonId }> {
  /**
   * Evaluated once, when the component is created. Whoever changes the id has to change the key as
   * well.
   */
  override subTo: Events = getBottomBarButton(this.props.id).subTo;

  /**
   * An arrow function, so that `this` survives being handed over as onPress. The press is logged
   * before the action runs, and the action's result goes back to the caller.
   */
  press = () => {
    const { id } = this.props;
    logTaskPress(`BB-${id}`);
    return getBottomBarButton(id).onPress();
  };

  override render() {
    const { id } = this.props;
    // Taken out of the entry and called bare, so getIfActive and getHotkeys can't rely on `this`.
    const { textId, isToggle, getIfActive, getHotkeys } = getBottomBarButton(id);
    const isActive = getIfActive();
    return (
      <Clickable
        label={`Bottom-bar ${id}`}
        aria-label={transText(textId)}
        {...(isToggle && { accessibilityRole: 'checkbox', 'aria-checked': isActive })}
        hotkeys={getHotkeys()}
        onPress={this.press}
        style={{ alignItems: 'center', paddingHorizontal: cw(12), marginHorizontal: cw(2) }}
      >
        <IconOfBottomBarButton id={id} isActive={isActive} />
        <TextOfBottomBarButton id={id} isActive={isActive} />
      </Clickable>
    );
  }
}

function IconOfBottomBarButton({ id, isActive }: LookProps) {
  const { getIconId, hasCircle } = getBottomBarButton(id);
  // Without a circle the icon fills all 48 units; with one it takes 24 inside a circle of 48, so
  // both kinds need the same room and the texts line up.
  if (!hasCircle) return <Div sourceId={getIconId(isActive)} sizeCW={48} />;
  return (
    <Div sizeCW={48} makeRound backgroundColor={isActive ? '#FFF8EE' : undefined} putContentCenter>
      <Div sourceId={getIconId(isActive)} sizeCW={24} extraStyleParams={{ opacity: isActive ? 1 : 0.6 }} />
    </Div>
  );
}

const TextOfBottomBarButton = ({ id, isActive }: LookProps) => (
  <Div
    textId={getBottomBarButton(id).textId}
    makeBoldest
    fontSizeFS={12}
    marginTopCW={2}
    textAlignCenter
    color={isActive ? '#011E2B' : '#686D73'}
  />
);
