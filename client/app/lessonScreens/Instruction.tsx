/*
 * Shows the sign of the active instruction with its caption, centred in the space for learn
 * content.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { Box } from '@/signs/Box';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';

/** Introduces a sign: the learner watches it as long as they like. */
export function Instruction() {
  const unit = gState.activeInstruction!;
  // The box takes at most 85% of this height and is never higher than the screen is wide: 400 by
  // 400 gives 340.
  const height = getAvailableLearnContentHeight();
  return (
    <View style={{ width: screenWidth(), height, alignItems: 'center', justifyContent: 'center' }}>
      <Box
        key={unit.getId()}
        languageUnit={unit}
        width={screenWidth()}
        height={Math.min(screenWidth(), 0.85 * height)}
        showCaption
      />
    </View>
  );
}
