/*
 * Draws a compact button whose press runs a callback, opens a page or, in a web build, follows a
 * link. Label, button id and style are derived from the props on each render. A web link leaves
 * early through `webLinkWrapper`, while other buttons become a `Clickable` whose press is logged
 * by `press` before it acts.
 */
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { goPage } from '@/navigation/goPage';
import { isWebBuild } from '@/platform/os';
import { plainText } from '@/texts/plainText';
import type { TextId } from '@/texts/TextId';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { logPressedButton } from '@/view/logPressedButton';
import { webLinkWrapper } from '@/view/webLinkWrapper';

interface SmallButtonProps {
  text?: TextValue;
  /** English source text of the label. */
  textId?: TextId;
  /** Names the button in statistics and for play-through; else its text does. */
  buttonId?: string;
  /** `null` for a button without an action. */
  onPress?: (() => void) | null;
  /** A page to open. */
  goTo?: string;
  /** A web page to open; in the browser only. */
  url?: string;
  target?: string;
  backgroundColor?: string;
  color?: string;
  /**
   * Scales the box to 0.7 but the font just to 0.8, so the label stays readable: 13 becomes 10.4.
   */
  makeSmaller?: boolean;
  marginTop?: number;
  marginLeft?: number;
  marginRight?: number;
  borderColor?: string;
  borderWidth?: number;
}

const ORANGE = '#FFCC87';

/** A button that stands beside other things. */
export function SmallButton(props: SmallButtonProps) {
  const { textId, color = '#011E2B', makeSmaller, onPress, url, target } = props;
  // A ready `text` wins over `textId`, which is translated here.
  const text = props.text ?? (textId && trans(textId));
  // A missing label is reported but doesn't stop the button from being drawn.
  if (!text) report('a860146cde');
  // The untranslated `textId` comes before the visible text, so the id stays the same across
  // languages. With `text` alone, the id follows whatever the label says.
  const buttonId = props.buttonId ?? textId ?? plainText(text ?? '');
  const style = getStyle(props);
  const content = (
    <Div text={text} makeBoldest fontSizeFS={13 * (makeSmaller ? 0.8 : 1)} color={color} textAlignCenter />
  );
  // On this path `press` isn't attached, so `onPress` and `goTo` have no effect when a `url` is
  // given in a web build.
  if (isWebBuild && url) return webLinkWrapper({ content, url, target, style });
  return (
    <Clickable
      label={`SmallButton ${buttonId}`}
      onPress={onPress === null ? null : () => press(buttonId, props)}
      style={style}
    >
      {content}
    </Clickable>
  );
}

/**
 * Logs the press, then takes the first action present: `onPress`, then `goTo`. A `url` alone does
 * nothing outside a web build, and a button with none of the three throws with its id. `onPress:
 * null` doesn't get here, since the `Clickable` then has no handler.
 */
function press(buttonId: string, { onPress, goTo, url }: SmallButtonProps): void {
  logPressedButton(buttonId, 'Standard button');
  // Written before the action, which may change `activePage`. "Continue" on ModulePage gives
  // `SB-Continue <ModulePage>`.
  gState.buttonPressHistory.push(`SB-${buttonId} <${gState.activePage}>`);
  if (onPress) onPress();
  else if (goTo) goPage(goTo);
  else if (!url) throw new Error(`7dd7ff6b8d, ${buttonId}`);
}

function getStyle({ backgroundColor = ORANGE, makeSmaller, ...props }: SmallButtonProps) {
  const { marginTop, marginLeft, marginRight, borderColor, borderWidth } = props;
  // Sizes below are shares of this unit, so a smaller button keeps its proportions. The minimum
  // width is about 0.29 of `cw()`, or 0.2 when made smaller.
  const unit = cw() * (makeSmaller ? 0.7 : 1);
  return {
    marginTop,
    marginLeft,
    marginRight,
    borderColor,
    borderWidth,
    backgroundColor,
    minWidth: (95 / 327) * unit,
    paddingVertical: 0.018 * unit,
    paddingHorizontal: 0.045 * unit,
    borderRadius: 0.15 * unit,
    boxShadow: getShadow(backgroundColor, 0.003 * unit),
  };
}

/**
 * Keyed by the exact colour string, so a colour written in another case or notation finds no glow.
 */
const glows = new Map([
  [ORANGE, 'rgba(255, 174, 115, 0.2)'],
  ['#BDF2F6', 'rgba(189, 242, 246, 0.2)'],
]);

/**
 * Joins an outer glow and an inner shade into one shadow string. A background without a glow gets
 * no shadow at all, not even the inner one. With a unit of 1.2 the glow is offset and blurred by
 * 4.8px, and the shade is offset by -2.4px.
 */
function getShadow(backgroundColor: string, unit: number): string | undefined {
  const glow = glows.get(backgroundColor);
  const inner = `inset ${-2 * unit}px ${-2 * unit}px ${2 * unit}px rgba(0, 0, 0, 0.03)`;
  return glow && `0 ${4 * unit}px ${4 * unit}px ${glow}, ${inner}`;
}
