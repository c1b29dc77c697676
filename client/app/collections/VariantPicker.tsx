/*
 * Draws a row of numbered radio buttons, one for each variant of a sign, and reports every press
 * to the parent. The pressed variant is kept in local state and passed to onVariantChange as well,
 * so the highlight moves without the parent having to hand the choice back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { VideoId } from '@/curriculum/contentTypes';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';

interface Props {
  lu: LanguageUnit;
  initialVariant?: VideoId;
  onVariantChange: (variant: VideoId) => void;
  /** Small, beside other things. */
  type?: 'IN-LIST';
}

/** Some signs are signed in more than one way: a number for each. */
export function VariantPicker({ lu, initialVariant, onVariantChange, type }: Props) {
  const [selectedVariant, select] = useState<VideoId>();
  const variants = lu.getVariants() ?? [];
  // Stands below useState because React needs the same hooks in each render, also in those that
  // draw nothing.
  if (variants.length < 2) return null;
  // A press outranks initialVariant, which outranks the first variant. After a press, a new
  // initialVariant no longer shows. The preselected variant isn't reported: onVariantChange runs
  // on presses only.
  const selected = selectedVariant ?? initialVariant ?? variants[0];
  const isInList = type === 'IN-LIST';
  const choose = (variant: VideoId) => {
    select(variant);
    onVariantChange(variant);
  };
  return (
    <View accessibilityRole="radiogroup" style={{ flexDirection: 'row', columnGap: cw(isInList ? 3 : 6) }}>
      {variants.map((variant, i) => (
        <Div
          key={variant}
          label={`Variant ${variant}`}
          aria-label={`${transText('Variant')} ${i + 1}`}
          accessibilityRole="radio"
          aria-checked={variant === selected}
          onPress={() => choose(variant)}
          backgroundColor={variant === selected ? '#FFCC87' : 'white'}
          borderRadiusCW={6}
          widthCW={isInList ? 22 : 32}
          heightCW={isInList ? 24 : 32}
          putContentCenter
          extraStyleParams={isInList ? { borderWidth: 1, borderColor: '#D5D7DA' } : undefined}
        >
          <Div text={String(i + 1)} makeBold fontSizeFS={isInList ? 10 : 12} color="#011E2B" />
        </Div>
      ))}
    </View>
  );
}
