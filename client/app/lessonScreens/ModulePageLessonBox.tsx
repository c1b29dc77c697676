/*
 * Draws one lesson as a pressable row: status icon, title with a line below it, and an arrow-side
 * icon. Icon and subtitle are worked out from the lesson on each render by the two helpers at the
 * end, and nothing is kept here. A press goes through gState's button history before the lesson is
 * entered.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { getIfLessonIsDone } from '@/course/getIfLessonIsDone';
import type { Lesson } from '@/course/Lesson';
import { enterLesson } from '@/engine/enterLesson';
import { lessonHasBeenStarted } from '@/engine/lessonHasBeenStarted';
import type { TextId } from '@/texts/TextId';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';

/** A lesson in the list of its module: how far it is, and what it is about. */
export function ModulePageLessonBox({ lesson }: { lesson: Lesson }) {
  // An empty subtitle counts as none, and the row then shows a standard text chosen by the kind of
  // lesson.
  const subtitle = lesson.getSubTitle();
  const press = () => {
    // Recorded before entering, because entering may change `activePage` and the entry should name
    // the page where the press happened.
    gState.buttonPressHistory.push(`ModulePageLessonBox <${gState.activePage}>`);
    enterLesson(lesson);
  };
  return (
    <Clickable
      label={`ModulePageLessonBox ${lesson.getId()}`}
      onPress={press}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        width: getStandardWidth(),
        height: fs(65),
        marginBottom: 0.024 * cw(),
        paddingRight: 0.052 * cw(),
        borderWidth: 1,
        borderColor: '#EDEFF2',
        borderRadius: 0.049 * cw(),
      }}
    >
      <View style={{ width: 0.17 * cw(), alignItems: 'center' }}>
        <Div sourceId={getStatusIconId(lesson)} sizeNum={0.073 * cw()} />
      </View>
      <View style={{ flex: 1 }}>
        <Div text={lesson.getTitle()} fontSizeFS={14.5} color="#011E2B" />
        <Div {...(subtitle ? { text: subtitle } : { textId: getSubtitleId(lesson) })} fontSizeFS={13} color="#686D73" />
      </View>
      <Div sourceId="LessonBox_EnterLessonIcon" heightNum={0.037 * cw()} />
    </Clickable>
  );
}

function getStatusIconId(lesson: Lesson): string {
  // Done is tested before started, so a finished lesson that also counts as started still gets the
  // finished icon.
  if (getIfLessonIsDone(lesson)) return 'LessonBox_IconFinishedLesson';
  return lessonHasBeenStarted(lesson) ? 'LessonBox_IconPartlyFinishedLesson' : 'LessonBox_IconUnopenedLesson';
}

function getSubtitleId(lesson: Lesson): TextId {
  // The first matching kind decides, and a lesson that is none of the three gets 'Learn new
  // signs'.
  if (lesson.isConversationLesson()) return 'Ready for a conversation?';
  if (lesson.isStaticLesson()) return 'Learn new concepts';
  return lesson.isChatLesson() ? 'Chat with sign language teacher' : 'Learn new signs';
}
