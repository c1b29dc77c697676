import { View } from 'react-native';
import { transText } from '@/texts/transText';

interface Props {
  /** 0 to 100. */
  percent: number;
  width: number;
  thickness: number;
  doneColor: string;
}

/** A line in two pieces, round at its outer ends: what is done and what remains. */
export function ProgressLine({ percent, width, thickness, doneColor }: Props) {
  const radius = thickness / 2;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={transText('Progress')}
      aria-valuenow={percent}
      aria-valuemin={0}
      aria-valuemax={100}
      style={{ flexDirection: 'row', width, height: thickness, borderRadius: radius, overflow: 'hidden' }}
    >
      <View style={{ width: (width * percent) / 100, backgroundColor: doneColor }} />
      <View style={{ flex: 1, backgroundColor: '#EDEFF2' }} />
    </View>
  );
}
