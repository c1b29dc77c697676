/*
 * Draws a card for the next lesson with its title, progress bar and button, and enters the lesson
 * on a press. There are two layouts: with the dog, the button stands below the bar; without it,
 * beside the bar. The widths are worked out beforehand because both the title and the bar need
 * them as numbers. Without a next lesson nothing is drawn.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { getLessonProgressPercentage } from '@/course/getLessonProgressPercentage';
import { getNextLesson } from '@/course/getNextLesson';
import { enterLesson } from '@/engine/enterLesson';
import { SmallButton } from '@/lessonScreens/SmallButton';
import { fitTextIntoRows } from '@/texts/fitTextIntoRows';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import type { HomePageBoxType } from './chooseHomePageBoxType';
import { getCardLook } from './getCardLook';
import { setActiveModule } from './setActiveModule';

/**
 * Padding, gap and dog are in `cw` units, but the border is not scaled.
 */
const PADDING = 24;
const GAP = 24;
const DOG_WIDTH = 71;
const BORDER = 2;

/** The way into the next lesson. */
export function NextLessonSection({ homePageBox }: { homePageBox?: HomePageBoxType }) {
  const lesson = getNextLesson();
  if (!lesson) return null;
  const { nextLessonBox_makeBlue, nextLessonBox_makeYellow, nextLessonBox_dogIcon } = abParams.HomePage;
  const look = getCardLook(nextLessonBox_makeBlue, nextLessonBox_makeYellow);
  const progress = getLessonProgressPercentage(lesson);
  // The dog gives way to a box further down the page. A missing `homePageBox` counts like 'NONE'.
  const showsDog = nextLessonBox_dogIcon && (!homePageBox || homePageBox === 'NONE');
  // Takes off 2 * 24 units of padding, and with the dog another 71 + 24 = 95. It has to follow the
  // styles below, or the title and bar no longer fit.
  const innerWidth = getStandardWidth() - 2 * cw(PADDING) - (showsDog ? cw(DOG_WIDTH + GAP) : 0);
  // Beside the bar, a quarter of `cw()` and a gap stay free for the button; below it, the bar can
  // use the full width.
  const barWidth = showsDog ? innerWidth : innerWidth - cw() / 4 - cw(GAP);
  // Fitted in the same bold font and size 14 that the title is drawn in, to two rows at most.
  const title = fitTextIntoRows({
    text: lesson.getTitle(),
    maxLength: barWidth,
    maxRows: 2,
    fontFamily: 'bold',
    fontSize: fs(14),
  });
  // The border is taken off the padding, so the content still begins 24 units from the card's
  // edge, as `innerWidth` assumes. A progress of 0 gives the words for a new lesson, any other
  // value those for continuing.
  return (
    <Clickable
      label="NextLessonSection"
      onPress={press}
      {...forFingers}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        width: getStandardWidth(),
        marginTop: cw(16),
        padding: cw(PADDING) - BORDER,
        borderRadius: cw(20),
        borderWidth: BORDER,
        borderColor: look.fillColor,
        backgroundColor: look.backgroundColor,
      }}
    >
      {showsDog && <Div sourceId="Illustration_Dog_Neutral" widthCW={DOG_WIDTH} marginRightCW={GAP} />}
      <View
        style={{ flex: 1, flexDirection: showsDog ? 'column' : 'row', alignItems: showsDog ? 'stretch' : 'center' }}
      >
        <View style={{ flexGrow: 1 }}>
          <Div textId={progress ? 'Continue lesson:' : 'Next lesson:'} fontSizeFS={12} color="#686D73" />
          <Div text={title} makeBold fontSizeFS={14} color="#011E2B" />
          <ProgressBar width={barWidth} percentage={progress} color={look.fillColor} />
        </View>
        <View style={{ alignItems: 'flex-end', marginTop: showsDog ? cw(10) : 0 }}>
          <SmallButton textId={progress ? 'Continue' : 'Start'} onPress={press} backgroundColor={look.buttonColor} />
        </View>
      </View>
    </Clickable>
  );
}

/**
 * Asks for the next lesson anew instead of using the drawn one, so it may find none; the press is
 * in the history even then.
 */
function press(): void {
  gState.buttonPressHistory.push(`NextLessonSection <${gState.activePage}>`);
  const lesson = getNextLesson();
  if (!lesson) return;
  // The lesson's module becomes the active one before the lesson is entered, as with a press on a
  // module.
  setActiveModule(lesson.getModule());
  enterLesson(lesson);
}

const BAR_HEIGHT = 8;

/**
 * `percentage` runs from 0 to 100, not to 1: at a width of 200, 25 fills 50. The radius of half
 * the height rounds the ends fully.
 */
function ProgressBar({ width, percentage, color }: { width: number; percentage: number; color: string }) {
  const fill = { height: cw(BAR_HEIGHT), width: (width * percentage) / 100, borderRadius: cw(BAR_HEIGHT) / 2 };
  return (
    <Div
      sourceId="NextLessonSection_ProgressBar"
      putImageAsBackground
      widthNum={width}
      heightCW={BAR_HEIGHT}
      marginTopCW={8}
    >
      <View style={{ ...fill, backgroundColor: color }} />
    </Div>
  );
}
