import { View } from 'react-native';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';

/** The heading of a page that shows none, for screen readers. They pass over what has no size. */
export const SpokenHeading = ({ textId }: { textId: TextId }) => (
  <View
    accessible
    accessibilityRole="header"
    aria-level={1}
    aria-label={transText(textId)}
    style={{ position: 'absolute', width: 1, height: 1 }}
  />
);
