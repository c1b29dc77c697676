/*
 * Lays out the lesson screen: the top bar, and under it a body chosen from what gState holds.
 * Conversations and chats have their own step lists, while other steps share a header and
 * MainLearnContent. The events it subscribes to redraw it, and a new entry time in the lesson
 * history changes the body's key, so the body is built afresh. If nothing fits, LostStep takes
 * over.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { TopBar } from '@/navigation/TopBar';
import { BottomBarSection } from '@/taskScreens/BottomBarSection';
import { AnswerResponseBox } from './AnswerResponseBox';
import { ChatSteps } from './ChatSteps';
import { ConversationSteps } from './ConversationSteps';
import { HeaderOfLearnContent } from './HeaderOfLearnContent';
import './LearnContentInPopup';
import { LostStep } from './LostStep';
import { MainLearnContent } from './MainLearnContent';

/** The screen of lessons of every kind, and of the quiz. */
export class LearnContent extends SubComponent {
  /**
   * Covers entering a lesson, an explicit update and the end of the conversation film. That last
   * one matters because the film and the lines after it come from different branches of drawBody.
   */
  override subTo: Events = ['Entered lesson', 'Update learn-content-component', 'Continued from full convo-video'];

  override render() {
    return (
      <View
        style={{
          width: screenWidth(),
          height: androidContentHeight(),
          overflow: 'hidden',
          backgroundColor: 'white',
        }}
      >
        <TopBar />
        {/* What a list knows of its steps ends with the visit. */}
        <View key={gState.activeLessonHistory?.getLastTimeEntered()?.getTime()} style={{ flex: 1 }}>
          {drawBody()}
        </View>
      </View>
    );
  }
}

function drawBody(): ReactNode {
  // While the film's URL is set, a conversation passes by this branch and reaches the general one,
  // where MainLearnContent plays the film. Once the URL is gone, the lines appear.
  if (gState.isInConversationLesson && !gState.activeFullConvoVidUrl) {
    return (
      <>
        <ConversationSteps />
        <AnswerResponseBox />
        <BottomBarSection />
      </>
    );
  }
  if (gState.isInChatLesson) {
    return (
      <>
        <ChatSteps />
        <BottomBarSection />
      </>
    );
  }
  if (getIfThereIsAStep()) {
    return (
      <>
        <HeaderOfLearnContent />
        <MainLearnContent />
        <AnswerResponseBox />
        <BottomBarSection />
      </>
    );
  }
  // On this page an empty body is expected, so LostStep must not step in.
  if (gState.activePage === 'ScreenTestingPage') return null;
  // The comma belongs to the value, so without a lesson the message has no stray separator.
  const lessonId = gState.activeLesson && `, ${gState.activeLesson.getId()}`;
  const message = `2TMPic, ${gState.activePage}${lessonId ?? ''} ${gState.progressPercentage}`;
  return <LostStep hook="LearnContent else" hookArg={{ errorMessage: message }} message={message} />;
}

/**
 * These are the things MainLearnContent can draw; a new kind of step has to be added in both
 * places, or it ends in LostStep.
 */
const getIfThereIsAStep = () =>
  !!(
    gState.activeFlowScreen ||
    gState.activeTask ||
    gState.activeInstruction ||
    gState.activeLessonInfoScreen ||
    gState.activeFullConvoVidUrl
  );
