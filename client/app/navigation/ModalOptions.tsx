/*
 * Draws the choices held in gState.modalOptionObj as one block of rows with a Cancel button below.
 * A press on a row is logged and handed to the option's own function, while Cancel sets
 * modalOptionObj to null through openOverlay.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { plainText } from '@/texts/plainText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { getStandardButtonWidth } from '@/view/getButtonHeight';
import type { ModalOption } from './ModalOptionsObj';
import { openOverlay } from './overlays';

export function ModalOptions() {
  // The object must be set whenever this is drawn. Its options need different texts, since the
  // plain text of each is the React key of its row.
  const options = gState.modalOptionObj!.getOptions();
  return (
    <View style={{ width: getStandardButtonWidth() }}>
      {options.map((option, i) => (
        <ModalOptionRow
          key={plainText(option.getText())}
          obj={option}
          isFirst={i === 0}
          isLast={i === options.length - 1}
        />
      ))}
      <Button textId="Cancel" makeWhite marginTop={cw(20)} onPress={() => openOverlay({ modalOptionObj: null })} />
    </View>
  );
}

interface RowProps {
  obj: ModalOption;
  isFirst?: boolean;
  isLast?: boolean;
}

/**
 * The first row rounds the top corners and goes without a dividing line, and the last rounds the
 * bottom ones. A single option is both, so it is rounded all round.
 */
export function ModalOptionRow({ obj, isFirst, isLast }: RowProps) {
  const text = plainText(obj.getText());
  const press = () => {
    gState.buttonPressHistory.push(`ModalOption ${text} <${gState.activePage}>`);
    obj.click();
  };
  return (
    <Div
      label={`ModalOption ${text}`}
      onPress={press}
      backgroundColor="white"
      heightCW={50}
      paddingVerticalCW={6}
      makeButtonWidth
      putContentCenter
      borderRadiusTopCW={isFirst ? 12 : 0}
      borderRadiusBottomCW={isLast ? 12 : 0}
      extraStyleParams={isFirst ? {} : { borderTopWidth: 0.5, borderTopColor: 'rgba(0, 0, 0, 0.3)' }}
    >
      <Div text={obj.getText()} fontSizeFS={15} textAlignCenter />
    </Div>
  );
}
