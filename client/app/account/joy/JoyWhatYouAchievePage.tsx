/*
 * Lists what the learner can achieve, each goal with an icon, a header and a text. The goals are
 * fixed data that render maps to rows, so another goal is just another entry. JoyPage does the
 * setup, and the mascot's sentence for this page comes from JoyQuestionHeader.
 */
import { View } from 'react-native';
import { screenWidth } from '@/core/screenWidth';
import type { TextId } from '@/texts/TextId';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { getJoyPageHeight, getSpeechBubbleSectionHeight } from './getSpeechBubbleSectionHeight';
import { JoyPage } from './JoyPage';

/**
 * The iconId is also the React key of the row, so no two goals may share one. The line breaks in
 * the texts are part of their ids.
 */
const goals: { iconId: string; iconScale?: number; headerId: TextId; textId: TextId }[] = [
  {
    iconId: 'WhatYouAchieve_Hands',
    headerId: 'Sign in ASL with confidence',
    textId: 'Fun exercises to discover\nnew signs and sentences',
  },
  {
    iconId: 'WhatYouAchieve_A',
    iconScale: 0.8,
    headerId: 'Build up your vocabulary',
    textId: 'Common signs and practical\nphrases to use every day',
  },
  {
    iconId: 'WhatYouAchieve_Clock',
    headerId: 'Develop a learning habit',
    textId: 'Practice feature, great dictionary\nand fingerspelling exercises',
  },
];

/** What the learner will be able to do. */
export default class JoyWhatYouAchievePage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyWhatYouAchievePage');
  }

  /**
   * An example for the heights: with 200 above the page and a page of 600, the goals get 600 - 200
   * = 400. Their middle is then 200 down the page and 400 down the screen, which is half of 800.
   */
  override render() {
    return (
      <View style={{ width: screenWidth(), height: getJoyPageHeight(), alignItems: 'center' }}>
        <View style={{ flex: 1, justifyContent: 'center' }}>
          {goals.map((goal) => (
            <Goal key={goal.iconId} {...goal} />
          ))}
        </View>
        {/* As high as what is above the page: the goals stand in the middle of the screen. */}
        <View style={{ height: getSpeechBubbleSectionHeight(), justifyContent: 'flex-end' }}>
          <Button textId="Continue" setScreenBottomMargin flowContext="Onboarding-flow continue" />
        </View>
      </View>
    );
  }
}

/**
 * In the unit of the CW props, like the widths in Goal.
 */
const ICON_SIZE = 30;

/**
 * The icon sits centred in a box of 50 by 30 whatever its scale, so the texts of the rows start at
 * the same place. A scale of 0.8 makes the icon 30 * 0.8 = 24 high and wide, and the box stays as
 * it is.
 */
const Goal = ({ iconId, iconScale = 1, headerId, textId }: (typeof goals)[number]) => (
  <Div flexDirection="row" marginVerticalCW={10}>
    <Div widthCW={50} heightCW={ICON_SIZE} putContentCenter>
      <Div sourceId={iconId} heightAndWidthCW={ICON_SIZE * iconScale} />
    </Div>
    <Div>
      <Div textId={headerId} makeBoldest fontSizeFS={17} color="#011E2B" />
      <Div textId={textId} fontSizeFS={13} color="#686D73" />
    </Div>
  </Div>
);
