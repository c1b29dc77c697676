/*
 * Looks up a section's title and icon by id and draws them side by side, with the title shrunk to
 * fit on the line. An unknown id gives neither icon nor title, just the empty box with its margin.
 */
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { fitFontSize } from '@/texts/fitFontSize';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';

const WIDTH = 0.95;
const ICON_SIZE = 36;
const GAP = 12;

interface Section {
  textId: TextId;
  /**
   * Without an icon the title stands alone at the left.
   */
  iconId?: string;
}

const sections = new Map<string, Section>([
  ['user_info', { textId: 'User info', iconId: 'ProfilePage_HeaderIconFace' }],
  ['notifications', { textId: 'Settings', iconId: 'ProfilePage_HeaderIconClock' }],
  ['privacy_and_legal', { textId: 'Privacy and Legal', iconId: 'ProfilePage_HeaderIconShield' }],
  ['other', { textId: 'Other', iconId: 'ProfilePage_HeaderIconLightbulb' }],
  ['your_profile', { textId: 'Your profile' }],
  ['language', { textId: 'Language', iconId: 'ProfilePage_LanguageIcon' }],
]);

/** The title over some rows of the profile page. */
export function ProfileSectionHeader({ id }: { id: string }) {
  const section = sections.get(id);
  return (
    <Div standardWidthFraction={WIDTH} flexDirection alignItems="center" marginBottomCW={8}>
      {section?.iconId && <Div sourceId={section.iconId} sizeCW={ICON_SIZE} marginRightCW={GAP} />}
      {section && <Title text={transText(section.textId)} />}
    </Div>
  );
}

/** On one line beside its icon. */
function Title({ text }: { text: string }) {
  // Icon and gap, 36 + 12 = 48, are taken off for every title, with or without an icon. The weight
  // measured here must match makeBolder below.
  const fontSize = fitFontSize(text, 'bolder', fs(18), WIDTH * getStandardWidth() - cw(ICON_SIZE + GAP));
  return <Div text={text} accessibilityRole="header" makeBolder fontSizeNum={fontSize} color="#011E2B" />;
}
