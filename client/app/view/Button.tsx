/*
 * Draws a pressable pill and carries out its press. On each drawing, render places the button,
 * wrapper hands content and style to a web link or a Clickable, and the getters work out size,
 * label and colours from the props, asking first whether the button is inactive where that changes
 * the look. The press handlers set isPressedIn, which getStyle and getBoxShadow both read, so that
 * the button moves down as its ledge goes. A press runs through onPress in a fixed order: hook,
 * record, action, closing hook.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { cw } from '@/core/cw';
import { doEval } from '@/core/doEval';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { settings } from '@/core/settings';
import { Gradient } from '@/platform/Gradient';
import { isWebBuild } from '@/platform/os';
import { Picture } from '@/platform/Picture';
import { plainText } from '@/texts/plainText';
import type { TextId } from '@/texts/TextId';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';
import { Clickable } from './Clickable';
import { getButtonEdgeMargin } from './getButtonEdgeMargin';
import { getButtonHeight, getStandardButtonWidth } from './getButtonHeight';
import { getShadowColor } from './getShadowColor';
import { getStandardEdgeMargin } from './getStandardEdgeMargin';
import { logPressedButton } from './logPressedButton';
import { StyledText } from './StyledText';
import { webLinkWrapper } from './webLinkWrapper';

export interface ButtonProps {
  /**
   * As the label it wins over textId; as the button's id it comes last, after buttonId and textId.
   */
  text?: TextValue;
  /** English source text of the label. */
  textId?: TextId | (() => TextId);
  /** Names the button in statistics and for play-through; else its text does. */
  buttonId?: string;
  /** `null` for a button without an action. */
  onPress?: (() => void) | null;
  /** A page to open. */
  goTo?: string;
  /** A routing context to move on by. */
  flowContext?: string;
  /** A web page to open; in the browser only. */
  url?: string;
  /**
   * Goes with url to the web link and has no effect on a button drawn as a Clickable.
   */
  target?: string;
  /** Looks switched off. The action still runs and can say what is missing. */
  inactive?: boolean | (() => boolean);
  showLoadingIcon?: boolean;
  /**
   * Takes away the background colour, the ledge and the sinking. While inactive, the grey
   * background is drawn all the same.
   */
  showTextOnly?: boolean;
  hide?: boolean;
  emoji?: string;
  textColor?: string;
  backgroundColor?: string;
  shadowColor?: string;
  makeYellow?: boolean;
  makeBlue?: boolean;
  makeWhite?: boolean;
  makeOrange?: boolean;
  topDownGradient?: string[];
  leftRightGradient?: string[];
  /** Scales height and label. */
  sf?: number;
  /**
   * The width as a plain style number. It wins over widthCW, which goes through cw first.
   */
  widthNum?: number;
  widthCW?: number;
  /** With it the button grows with its label. */
  horizontalPaddingCW?: number;
  margin?: number;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  setButtonBelowMargin?: boolean;
  setScreenBottomMargin?: boolean;
  setButtonAboveMargin?: boolean;
  /** Events to redraw on. */
  subTo?: Events;
  hotkey?: string;
  hotkeys?: string[];
  cantBeUndone?: boolean;
}

const INACTIVE_TEXT = 'rgb(98, 103, 109)';
const INACTIVE_BACKGROUND = 'rgb(229, 229, 229)';
const ORANGE = '#FFCC87';
/**
 * Keeps the proportions of the dots: a width of 55 gives a height of about 20.
 */
const DOTS_HEIGHT_TO_WIDTH = 0.36401673640167365;

/** Emoji that the app draws itself, since they look poor on some phones. */
const emojiImages = new Map([
  ['🙌', 'EmojiHands'],
  ['🎁', 'EmojiPresent'],
  ['🎉', 'EmojiConfetti'],
  ['🥳', 'EmojiCelebrate'],
]);

/** The standard button: a pill on a ledge, which it sinks into while it is held. */
export class Button extends SubComponent<ButtonProps> {
  /**
   * A plain field and not React state, so a change shows only because setPressedIn calls
   * forceUpdate.
   */
  isPressedIn = false;

  constructor(props: ButtonProps) {
    super(props);
    this.subTo = props.subTo;
  }

  override render() {
    const { hide, widthCW, marginLeft } = this.props;
    if (hide) return null;
    // A width in cw or a left margin, even one of 0, leaves the place to the parent's layout;
    // otherwise the button centres itself. widthNum doesn't count here.
    const isPlacedByLeft = widthCW != null || marginLeft != null;
    return <View style={isPlacedByLeft ? { marginLeft } : { alignSelf: 'center' }}>{this.wrapper()}</View>;
  }

  wrapper() {
    const { url, target, hotkey, hotkeys, cantBeUndone } = this.props;
    const content = this.mainContentMaybeWrappedInGradient();
    const style = { ...this.getStyle(), ...this.getMargins() };
    // On phones a url doesn't change the element: the button stays a Clickable. Both branches get
    // the same onPress, so the press is recorded in the same way.
    if (isWebBuild && url) return webLinkWrapper({ content, url, target, style, onClick: this.onPress });
    return (
      <Clickable
        label={`Button ${this.getButtonId()}`}
        accessibilityLabel={plainText(this.text() ?? '') || undefined}
        onPress={this.onPress}
        onPressIn={this.onPressIn}
        onPressOut={this.onPressOut}
        hotkeys={hotkeys ?? (hotkey ? [hotkey] : undefined)}
        cantBeUndone={cantBeUndone}
        style={style}
      >
        {content}
      </Clickable>
    );
  }

  getStyle() {
    const { horizontalPaddingCW } = this.props;
    const width = this.getButtonWidth();
    // Becomes false only when no padding was asked for. A padding of 0 is still a number, so it
    // too gives a minimum width and lets the button grow.
    const padding = horizontalPaddingCW != null && cw(horizontalPaddingCW);
    return {
      height: getButtonHeight() * this.getScale(),
      borderRadius: getButtonHeight() / 2,
      ...(padding === false ? { width } : { minWidth: width, paddingHorizontal: padding }),
      ...(this.isPressedIn && { top: cw(3) }),
      ...(this.isInactive() && { cursor: 'auto' as const }),
      backgroundColor: this.getBackgroundColor(),
      boxShadow: this.getBoxShadow(),
      justifyContent: 'center' as const,
    };
  }

  getMargins() {
    const { margin, marginTop = 0, marginBottom = 0 } = this.props;
    const { setButtonBelowMargin, setScreenBottomMargin, setButtonAboveMargin } = this.props;
    // One margin flag takes effect at most, the first in this order, and it replaces the number
    // given for its side. With setButtonBelowMargin and marginBottom 5, the 5 is lost; marginTop
    // stays.
    const margins = { margin, marginTop, marginBottom };
    if (setButtonBelowMargin) margins.marginBottom = getButtonEdgeMargin();
    else if (setScreenBottomMargin) margins.marginBottom = getStandardEdgeMargin();
    else if (setButtonAboveMargin) margins.marginTop = getButtonEdgeMargin();
    return margins;
  }

  mainContentMaybeWrappedInGradient() {
    const colors = this.getGradient();
    if (!colors) return this.mainContent();
    // The gradient fills the button's whole height and repeats its corner radius, as it lies over
    // the pill and would otherwise show square corners.
    const style = { height: '100%', borderRadius: getButtonHeight() / 2, justifyContent: 'center' } as const;
    return (
      <Gradient colors={colors} sideways={!!this.props.leftRightGradient} style={style}>
        {this.mainContent()}
      </Gradient>
    );
  }

  mainContent() {
    return (
      <View style={{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center' }}>
        {this.textOrLoadingIcon()}
        {this.emoji()}
      </View>
    );
  }

  textOrLoadingIcon() {
    if (this.isLoading()) return this.loadingIcon();
    const text = this.text();
    // Reached when there is neither text nor a usable textId. It is reported and drawing goes on.
    // An empty string counts as a label and isn't reported.
    if (text === undefined) registry.report?.('d3f7a90c18');
    const style = { fontFamily: 'boldest', fontSize: this.getFontSize(), color: this.getColor(), marginTop: fs(-1) };
    // At a fixed width the label gets 90% of it, so 270 of 300. A button that grows with its label
    // sets no such bound.
    const room = this.props.horizontalPaddingCW == null ? this.getButtonWidth() * 0.9 : undefined;
    return <StyledText text={text} selectable={false} fitWidthNum={room} style={{ ...style, textAlign: 'center' }} />;
  }

  loadingIcon() {
    return appImage('Loading_AmimatedLoadingDots', { width: cw(55), height: cw(55) * DOTS_HEIGHT_TO_WIDTH });
  }

  emoji(): ReactNode {
    const { emoji } = this.props;
    // Falls back to the emoji as text when the setting asks for it or when there is no picture for
    // this emoji.
    const imageId = emoji && !settings.useEmojiText && emojiImages.get(emoji);
    if (!imageId) return this.emojiText();
    const size = this.getFontSize();
    // All sizes follow the label. At a font size of 20 the picture measures 23.6 and stands 12
    // from the label, and the hands are raised by 3.
    const raise = imageId === 'EmojiHands' ? -0.15 * size : 0;
    const style = { width: 1.18 * size, height: 1.18 * size, marginLeft: 0.6 * size, marginTop: raise };
    // The hook receives the style object itself, so it can change it before the picture is drawn;
    // its return value is ignored.
    doEval('emoji()', style);
    return appImage(imageId, style);
  }

  emojiText() {
    const { emoji } = this.props;
    if (!emoji || this.isLoading()) return null;
    const size = this.getFontSize();
    const style = { fontSize: 1.18 * size, marginTop: -0.272 * size, marginLeft: 0.22 * size };
    doEval('emoji', style);
    return <StyledText text={emoji} style={style} />;
  }

  text(): TextValue | undefined {
    const { text, textId } = this.props;
    if (text !== undefined) return text;
    const id = typeof textId === 'function' ? textId() : textId;
    return id ? trans(id) : undefined;
  }

  /**
   * Serves as the name for Clickable, the press history, the log and the error in onPress. A
   * textId is used untranslated, so the name stays the same in all languages; a name taken from
   * text changes with the label.
   */
  getButtonId(): string {
    const { buttonId, textId, text } = this.props;
    return buttonId ?? (typeof textId === 'function' ? textId() : textId) ?? plainText(text ?? '');
  }

  /**
   * A function is called anew by each getter that asks, several times in one drawing, so it should
   * be cheap and give the same answer throughout.
   */
  isInactive(): boolean {
    const { inactive } = this.props;
    return typeof inactive === 'function' ? inactive() : !!inactive;
  }

  isLoading = () => !!gState.loadingIconIsActive || !!this.props.showLoadingIcon;
  getScale = () => this.props.sf ?? 1;
  getFontSize = () => fs(16) * this.getScale();

  getButtonWidth(): number {
    const { widthNum, widthCW } = this.props;
    return widthNum ?? (widthCW != null ? cw(widthCW) : getStandardButtonWidth());
  }

  getColor(): string {
    if (this.isInactive()) return INACTIVE_TEXT;
    return this.props.textColor ?? (this.props.showTextOnly ? '#686D73' : '#011E2B');
  }

  /**
   * Without a gradient while inactive, the grey from getBackgroundColor can show.
   */
  getGradient(): string[] | undefined {
    return this.isInactive() ? undefined : (this.props.topDownGradient ?? this.props.leftRightGradient);
  }

  /**
   * The first match wins: inactive, gradient, own colour, text only, yellow, blue, white, then
   * orange. So backgroundColor gives even a text-only button a background.
   */
  getBackgroundColor(): string | undefined {
    const { backgroundColor, showTextOnly, makeYellow, makeBlue, makeWhite } = this.props;
    if (this.isInactive()) return INACTIVE_BACKGROUND;
    if (this.getGradient()) return undefined;
    if (backgroundColor) return backgroundColor;
    if (showTextOnly) return undefined;
    if (makeYellow) return '#ffdf87';
    if (makeBlue) return '#BDF2F6';
    return makeWhite ? 'white' : ORANGE;
  }

  /** The ledge: a shadow without blur. */
  getBoxShadow(): string | undefined {
    const { showTextOnly, shadowColor } = this.props;
    if (this.isInactive() || showTextOnly || this.isPressedIn) return undefined;
    // A gradient leaves no background colour to derive the ledge from, so the standard orange
    // stands in, unless shadowColor is given.
    const color = shadowColor ?? getShadowColor(this.getBackgroundColor() ?? ORANGE);
    return `0 ${isWebBuild ? 3 : cw(3)}px 0 ${color}`;
  }

  onPressIn = () => this.setPressedIn(true);
  onPressOut = () => this.setPressedIn(false);
  setPressedIn(isPressedIn: boolean) {
    // A text-only button has no ledge to sink into, so it skips the redraw too.
    if (this.props.showTextOnly) return;
    this.isPressedIn = isPressedIn;
    this.forceUpdate();
  }

  /**
   * An arrow field, so that it keeps its `this` when handed on as a bare function. It doesn't ask
   * isInactive, which is how an inactive button can still act.
   */
  onPress = () => {
    const { onPress, goTo, url, flowContext } = this.props;
    const buttonId = this.getButtonId();
    if (doEval('Button onPress start', { props: this.props, buttonId })) return;
    gState.buttonPressHistory.push(`${buttonId} <${gState.activePage}>`);
    logPressedButton(buttonId, 'Standard button');
    // onPress wins over goTo. A button with neither throws, unless onPress is null or a url or
    // flowContext gives the press a purpose. The press is recorded by then, so the record survives
    // the error.
    if (onPress) onPress();
    else if (goTo) registry.goPage?.(goTo);
    else if (onPress !== null && !url && !flowContext) throw new Error(`0b6ce2f95d, ${buttonId}`);
    // Comes in addition to the action: with goTo 'A' and flowContext 'B', the page opens first and
    // the context follows. If the action throws, neither this nor the closing hook runs.
    if (flowContext) registry.goFurther?.(flowContext);
    doEval('Button onPress end', { props: this.props, buttonId });
  };
}

const appImage = (id: string, style: { width: number; height: number }) => (
  <Picture source={registry.assets!.get(id) as ImageSourcePropType} style={style} />
);
