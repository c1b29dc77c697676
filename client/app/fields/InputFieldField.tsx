/*
 * Draws the text input of one field and connects it to its InputFieldObj. The object holds the
 * text and the selection and receives what the learner does; its field and error events are what
 * this component subscribes to. On each drawing the border, ring and icon are derived from the
 * object's state, and after an update the real focus is brought in line with its selection.
 */
import { createRef } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { registry } from '@/core/registry';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { fontStack } from '@/platform/fontStack';
import { isAndroid, isWebBuild } from '@/platform/os';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { getButtonHeight, getStandardButtonWidth } from '@/view/getButtonHeight';
import type { InputFieldObj } from './InputFieldObj';

interface Props {
  obj: InputFieldObj;
  widthFraction?: number;
  marginBottomCW?: number;
  marginTopCW?: number;
}

/**
 * The neutral look has only a border. Correct and wrong add both a ring and an icon, so that
 * colour isn't the only sign.
 */
interface Look {
  border: string;
  ring?: string;
  iconId?: string;
}

/**
 * The first match wins. A selected field with wrong text therefore gets the look for wrong, not
 * the one for selected, and an active search hides both verdicts.
 */
function getLook(field: InputFieldObj): Look {
  if (field.showAsActiveSearch()) return { border: 'rgb(139, 195, 215)', ring: 'rgba(139, 195, 215, 0.2)' };
  if (field.showAsCorrect())
    return { border: '#ABD78B', ring: 'rgba(171, 215, 139, 0.2)', iconId: 'InputField_CheckIcon' };
  if (field.showAsWrong())
    return { border: '#FF8068', ring: 'rgba(255, 128, 104, 0.2)', iconId: 'InputField_ErrorIcon' };
  if (field.whetherSelected()) return { border: '#FFAE73', ring: 'rgba(255, 174, 115, 0.2)' };
  return { border: '#D5D7DA' };
}

/** The text input in its pill, whose colour and icon tell how it stands with the text. */
export class InputFieldField extends SubComponent<Props> {
  input = createRef<TextInput>();

  constructor(props: Props) {
    super(props);
    // The look depends on the verdict as well as on text and selection, hence both events.
    this.subTo = [props.obj.getFieldEvent(), props.obj.getErrorEvent()];
  }

  /** The return key may have passed the selection on to this field. */
  override componentDidUpdate() {
    const input = this.input.current;
    // Without the isFocused test each redraw would ask for the focus again. The first drawing is
    // left to autoFocus, as this method doesn't run on mounting.
    if (this.props.obj.whetherSelected() && input && !input.isFocused()) input.focus();
  }

  override render() {
    // The fraction applies to the result of getWidth. At a font size of 16 that is at least 17 *
    // 16 = 272, or 87% of the screen if this is less, and never below the standard button width.
    const { obj, widthFraction = 1, marginBottomCW, marginTopCW } = this.props;
    const { border, ring, iconId } = getLook(obj);
    // Half of it serves as the corner radius, which makes the ends round at any height.
    const height = getButtonHeight();
    return (
      <Div marginBottomCW={marginBottomCW} marginTopCW={marginTopCW}>
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            width: getWidth() * widthFraction,
            height,
            borderRadius: height / 2,
            borderWidth: 1,
            borderColor: border,
            paddingHorizontal: cw(16),
            backgroundColor: 'white',
            boxShadow: ring && `0 0 0 ${cw(3)}px ${ring}`,
          }}
        >
          <TextInput ref={this.input} {...getInputProps(obj)} style={inputStyle()} />
          {iconId && <Div sourceId={iconId} heightAndWidthCW={16} marginLeftCW={8} />}
        </View>
      </Div>
    );
  }
}
registry.InputFieldField = InputFieldField;

/**
 * Translates the kind of field into the props of TextInput. Kinds that leave out autoComplete get
 * it turned off, and Android has it off for all kinds.
 */
function getInputProps(obj: InputFieldObj): TextInputProps {
  const { label, placeholder, keyboardType, keyboardCapitalizes, autoComplete = 'off' } = obj.getKind();
  return {
    value: obj.getValue(),
    placeholder: transText(placeholder),
    placeholderTextColor: '#80868B',
    accessibilityLabel: transText(label ?? placeholder),
    testID: `Input-field ${obj.getId()}`,
    keyboardType,
    autoCapitalize: keyboardCapitalizes === false ? 'none' : undefined,
    autoComplete: isAndroid ? 'off' : autoComplete,
    autoCorrect: false,
    allowFontScaling: false,
    autoFocus: obj.whetherSelected(),
    blurOnSubmit: false,
    returnKeyType: obj.getKind().submits ? 'go' : 'search',
    // The input is controlled: its value comes from obj, so typed text stays only if obj takes it
    // over.
    onChangeText: (text) => obj.onChangeText(text),
    onFocus: () => obj.onFocus(),
    onBlur: () => obj.onBlur(),
    // As blurOnSubmit is false, the return key by itself leaves the focus where it is, and obj
    // decides what happens next.
    onSubmitEditing: () => obj.onSubmitEditing(),
  };
}

/** Browsers on phones zoom into fields with smaller letters. */
const SMALLEST_WITHOUT_ZOOM = 16;

/**
 * In a browser, a scaled size of 13 becomes 16 and one of 18 stays 18. The apps use the scaled
 * size as it is.
 */
const getFontSize = () => (isWebBuild ? Math.max(fs(14), SMALLEST_WITHOUT_ZOOM) : fs(14));

/** On a phone held sideways all else is smaller, and the hint would be cut. */
const getWidth = () => Math.max(getStandardButtonWidth(), Math.min(17 * getFontSize(), 0.87 * screenWidth()));

/**
 * A function, so that the font size is worked out at each drawing. The minimum width of 0 lets the
 * input shrink to make room for the icon. The outline is a matter for browsers, and the cast gets
 * it past the style types.
 */
const inputStyle = () => ({
  flex: 1,
  minWidth: 0,
  height: '100%' as const,
  paddingVertical: 0,
  borderWidth: 0,
  color: '#011E2B',
  fontFamily: fontStack('normal'),
  fontSize: getFontSize(),
  ...({ outlineStyle: 'none' } as object),
});
