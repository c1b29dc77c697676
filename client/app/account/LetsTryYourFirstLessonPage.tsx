/*
 * Invites to a lesson, with one button that enters it and a second, shown under an experiment,
 * that jumps over it. Labels and visibility are given as functions, so they follow abParams after
 * loading. The jump is worked out from the onboarding flow at the moment of the press.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goPage } from '@/navigation/goPage';
import { getOnboardingFlow } from '@/navigation/onboardingFlow';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { enterOnboardingLesson } from './enterOnboardingLesson';
import { Heading } from './Heading';

/**
 * The pages that belong to the lesson, passed over together. A new page that makes sense after a
 * finished lesson alone has to be added here, or skipping may land on it.
 */
const lessonPages = new Set(['LessonPage', 'FinishedLessonPage', 'StreakWasExtendedPage']);

/**
 * Goes to the first page after the lesson. In a flow of WelcomePage, LessonPage,
 * FinishedLessonPage, LogInPage, the lesson is found at 1, the search starts there and ends at
 * LogInPage. Pages before the lesson are cut off first, or WelcomePage would be found instead.
 */
function skipLesson(): void {
  const flow = getOnboardingFlow();
  const lesson = flow.findIndex((page) => lessonPages.has(page));
  // The ! holds as long as some page follows the lesson in the flow. The flow must contain a
  // lesson page too: with -1, slice would keep just the last page.
  goPage(flow.slice(lesson).find((page) => !lessonPages.has(page))!);
}

const pageSettings = new PageSettings({
  button1: new ButtonSettings({
    // With || an empty buttonText also gives 'Next', so the button doesn't end up blank.
    textId: () => abParams.LetsTryYourFirstLessonPage.buttonText || 'Next',
    onPress: enterOnboardingLesson,
  }),
  button2: new ButtonSettings({
    textId: 'Not now',
    textOnly: true,
    // Hidden unless the parameter is switched on; an undefined value hides it too.
    hide: () => !abParams.onboarding.notNowPreLesson,
    onPress: skipLesson,
  }),
});

/** Invites to the first lesson, before anything is asked. */
export default class LetsTryYourFirstLessonPage extends Page {
  constructor(props: object) {
    super(props, 'LetsTryYourFirstLessonPage', pageSettings);
  }

  /**
   * The US edition gets a wide picture, held to half the content height so that heading and
   * buttons keep their room. Elsewhere the dog's size is given as a fraction of the height.
   */
  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Heading text={transText("Let's try a quick lesson 🌟")} fontSizeFS={23} />
          <Div textId="Complete your first lesson!" fontSizeFS={16} textAlignCenter color="#23292C" marginTopCW={8} />
          {settings.isUS ? (
            <Div
              sourceId="AONB_Lets_try_lesson"
              makeStandardWidth
              maxHeightNum={0.5 * androidContentHeight()}
              marginTopCW={36}
            />
          ) : (
            <Div sourceId="Illustration_Dog_Happy1_TL" heightFraction={0.26} marginTopCW={36} />
          )}
        </View>
        <ButtonSection />
      </View>
    );
  }
}
