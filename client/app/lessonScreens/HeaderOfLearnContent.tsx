import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { getHeaderContent, getSubHeaderContent } from '@/taskScreens/getHeaderContent';
import { getLearnContentHeaderHeight } from '@/taskScreens/getSizeParams';
import { getSubHeaderFontSize } from '@/taskScreens/getSubHeaderFontSize';
import { getDefaultFontSize } from '@/texts/getDefaultFontSize';
import type { TextValue } from '@/texts/TextValue';
import { StyledText } from '@/view/StyledText';

/** What the learner is to do with the step under it. */
export class HeaderOfLearnContent extends SubComponent {
  override subTo: Events = 'Changed task/instruction/info-screen';

  override render() {
    const header = getHeaderContent();
    const subHeader = getSubHeaderContent();
    if (!header && !subHeader) return null;
    return (
      <View
        accessibilityRole="header"
        style={{
          alignSelf: 'center',
          justifyContent: 'center',
          minWidth: getStandardWidth(),
          height: getLearnContentHeaderHeight(),
          paddingTop: cw(20),
          paddingBottom: cw(10),
        }}
      >
        <Lines text={header} fontSize={getDefaultFontSize()} color="#011E2B" />
        <Lines text={subHeader} fontSize={getSubHeaderFontSize()} color="#686D73" />
      </View>
    );
  }
}

const Lines = ({ text, fontSize, color }: { text?: TextValue; fontSize: number; color: string }) =>
  text && (
    <StyledText
      text={text}
      fitWidthNum={getStandardWidth()}
      style={{ fontSize, lineHeight: 1.25 * fontSize, color, textAlign: 'center' }}
    />
  );
