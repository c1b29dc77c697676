/*
 * Draws the closing screen: a picture, a headline, the rows from FinishedScreenRows and the
 * buttons. Everything about the lesson comes from gState at the time of drawing, while the picture
 * and headline are fixed on the first draw. Whether a lesson is active decides between the buttons
 * of a practice session and those of a lesson.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { getNextLesson } from '@/course/getNextLesson';
import { enterLesson } from '@/engine/enterLesson';
import { goFurther } from '@/navigation/goFurther';
import { TopBar } from '@/navigation/TopBar';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { FinishedScreenRows } from './FinishedScreenRows';
import { getMainTextValue } from './getMainTextValue';
import { onPressContinueLesson } from './onPressContinueLesson';
import { onPressContinueRepetition, onPressRepeatRepetition } from './onPressContinueRepetition';

/** The end of a lesson, or of a practice session when no lesson is active. */
export function FinishedScreen() {
  // A redraw must not change what is said.
  const [mainText] = useState(getMainTextValue);
  // The function runs once per mount, so the even draw between the two pictures is not repeated on
  // a redraw.
  const [illustrationId] = useState(() => (Math.random() < 0.5 ? 'Lottie_loveYou' : 'Lottie_dogCelebrate'));
  // FinishedScreenRows drops the score for chat and conversation lessons, for instance, so the
  // picture may take cw(60) more than its usual quarter of the height.
  const hasFewRows = gState.activeLesson && !gState.isInNormalLesson;
  return (
    <View style={{ width: screenWidth(), height: androidContentHeight(), backgroundColor: '#FFF8EE' }}>
      <TopBar />
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Div sourceId={illustrationId} heightNum={androidContentHeight() / 4 + (hasFewRows ? cw(60) : 0)} />
        <Div textId="Well done!" fontSizeFS={16} color="#686D73" marginTopCW={16} />
        <Div
          text={mainText}
          accessibilityRole="header"
          makeBoldest
          fontSizeFS={24}
          color="#011E2B"
          textAlignCenter
          makeStandardWidth
        />
        <FinishedScreenRows />
      </View>
      <Buttons />
    </View>
  );
}

function Buttons() {
  // The order of cases matters: no lesson means a practice session, and onboarding comes before
  // the normal lesson buttons, so it offers neither a repeat nor a next lesson.
  const { activeLesson: lesson } = gState;
  if (!lesson) {
    return (
      <>
        <Button textId="New session" showTextOnly onPress={onPressRepeatRepetition} />
        <Button textId="Continue" onPress={onPressContinueRepetition} setScreenBottomMargin />
      </>
    );
  }
  if (gState.isInOnboarding)
    return <Button textId="Continue" onPress={() => goFurther('IN_ONBOARDING')} setScreenBottomMargin />;
  // Needs both the switch in abParams and a following lesson. It changes the label only:
  // onPressContinueLesson handles the press either way, so its own choice has to agree with this
  // condition.
  const goesToLesson = abParams.lessonEnter.directLessonToLesson && getNextLesson(lesson);
  return (
    <>
      <Button textId="Repeat lesson" showTextOnly onPress={() => enterLesson(lesson)} />
      <Button
        textId={goesToLesson ? 'Next lesson' : 'Continue'}
        onPress={onPressContinueLesson}
        setScreenBottomMargin
      />
    </>
  );
}
