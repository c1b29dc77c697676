/*
 * Lays out one dialog box from the getters of its `PopupBoxObj`: picture, header, text, an
 * optional input field and a row of buttons. It holds no state of its own. Parts without a value
 * are left out, and the margins depend on which neighbours are there. Each button passes its type
 * through `getLook`, which refuses unknown types.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { registry } from '@/core/registry';
import type { InputFieldObj } from '@/fields/InputFieldObj';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { getButtonHeight, getStandardButtonWidth } from '@/view/getButtonHeight';
import type { PopupBoxObj, PopupButtonType } from './PopupBoxObj';

declare module '@/core/registry' {
  interface Registry {
    /**
     * The component is reached through the registry and only its types are imported, so this
     * module doesn't load the input field itself.
     */
    InputFieldField: ComponentType<{ obj: InputFieldObj; widthFraction?: number; marginBottomCW?: number }>;
  }
}

/** A dialog: the dog's head, what it says, and up to two answers. */
export function PopupBoxContent({ box }: { box: PopupBoxObj }) {
  const inputField = box.getInputFieldObj();
  // The id 'TOS' affects the text alone: size 14 instead of 15, and a top margin of 8 instead of
  // 0.
  const isTerms = box.getBoxId() === 'TOS';
  const textAlign = box.getTextAlign();
  // May be undefined, so it is checked together with `inputField` before it is drawn.
  const InputField = registry.InputFieldField;
  return (
    <Div backgroundColor="#FFF8EE" borderRadiusCW={20} paddingCW={16} makeButtonWidth alignItems="center">
      <Div sourceId="Illustration_DogHead_Curious" heightAndWidthCW={60} />
      {box.getHeaderText() && (
        <Div
          text={box.getHeaderText()}
          fontFamily="boldest"
          fontSizeFS={15}
          marginTopCW={10}
          marginBottomCW={box.getText() ? 0 : 16}
          extraStyleParams={{ textAlign }}
        />
      )}
      {box.getText() && (
        <Div
          text={box.getText()}
          fontFamily="normal"
          fontSizeFS={isTerms ? 14 : 15}
          marginTopCW={isTerms ? 8 : 0}
          marginBottomCW={inputField ? 16 : 24}
          // A long e-mail address would widen it in browsers.
          extraStyleParams={{ textAlign, maxWidth: '100%' }}
        />
      )}
      {inputField && InputField && <InputField obj={inputField} widthFraction={0.88} marginBottomCW={16} />}
      <View style={{ flexDirection: 'row', justifyContent: 'center' }}>
        <PopupButton text={box.getButton1Text()} onPress={box.getButton1OnPress()} type={box.getButton1Type()} />
        <PopupButton
          text={box.getButton2Text()}
          onPress={box.getButton2OnPress()}
          type={box.getButton2Type()}
          isSecond
        />
      </View>
    </Div>
  );
}

interface PopupButtonProps {
  text: PopupBoxObj['button1Text'];
  onPress?: () => void;
  type?: PopupButtonType;
  isSecond?: boolean;
}

function PopupButton({ text, onPress, type, isSecond }: PopupButtonProps) {
  // An unused slot has none of the three and must leave here, because `getLook` throws without a
  // type. That is how a box gets by with one button.
  if (!text && !onPress && !type) return null;
  const look = getLook(type);
  // Comes after `getLook`, so even a button without text has its type checked: a handler alone
  // throws, while 'ORANGE' alone draws nothing.
  if (!text) return null;
  // Half of this is the corner radius, which makes the ends round: a standard height of 50 gives
  // 40 here and a radius of 20.
  const height = 0.8 * getButtonHeight();
  return (
    <Clickable
      label={`Popup button ${isSecond ? 2 : 1}`}
      onPress={onPress}
      style={{
        ...look,
        width: 0.44 * getStandardButtonWidth(),
        height,
        borderRadius: height / 2,
        marginLeft: isSecond ? cw(10) : 0,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Div text={text} fontFamily="boldest" fontSizeFS={14} />
    </Clickable>
  );
}

/**
 * Any other type throws, undefined included, so every button with a text has to name its type.
 */
function getLook(type?: PopupButtonType) {
  if (type === 'SEE-THROUGH') return { backgroundColor: '#FFF8EE', borderWidth: 1, borderColor: '#D5D7DA' };
  if (type !== 'ORANGE') throw new Error('6caff65f45');
  // Shadows scale with the value of `cw()`: if that is 400, the unit is 1.2 and the outer shadow
  // has an offset and blur of 4.8px.
  const unit = 0.003 * cw();
  const outer = `0 ${4 * unit}px ${4 * unit}px rgba(255, 174, 115, 0.2)`;
  const inner = `inset ${-2 * unit}px ${-2 * unit}px ${2 * unit}px rgba(0, 0, 0, 0.03)`;
  return { backgroundColor: '#FFCC87', boxShadow: `${outer}, ${inner}` };
}
