/*
 * Lets an editor pick a lesson, runs the path generator on it and shows the outcome. A press calls
 * make, which has tryToMake run the generator and return an error text if it throws. The state
 * holds only the id and the problems; the record itself is read from registry.lessonVarObj in
 * render, so setState has to come after the run for the redraw to show it.
 */
import { getErrorJson } from '@/core/getErrorJson';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { getAvailableCourseLessons } from '@/course/getAvailableCourseLessons';
import { getCourseErrorStr } from '@/course/getCourseErrorStr';
import type { Lesson } from '@/course/Lesson';
import { generatePathFragmentLesson } from '@/engine/fragmentPath/generatePathFragmentLesson';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { Div } from '@/view/Div';
import { ConsoleView } from '../inspector/ConsoleView';
import { DevFilterButtons } from '../inspector/DevFilterButtons';
import { describePath } from './describePath';

/** For editors: how a lesson comes to be from what was written for its units, made anew with each press. */
export default class LessonAlgoPage extends Page<{ id?: string; problems?: string }> {
  override state: { id?: string; problems?: string } = {};
  /**
   * Read once for each page instance: lessons with fragments by unit, and repetition lessons.
   */
  lessons = getAvailableCourseLessons().filter((lesson) => lesson.getFragmentsByLuId() || lesson.getIfRepLesson());

  constructor(props: object) {
    super(props, 'LessonAlgoPage', backIconPageSettings);
  }

  make = (id: string) => {
    // Always found, since the buttons offer only ids taken from this same list.
    const lesson = this.lessons.find((candidate) => candidate.getId() === id)!;
    // Runs before getCourseErrorStr is read below, or what this run notes would be missing from
    // the text.
    const failure = tryToMake(lesson);
    // The making notes what it had to leave out.
    this.setState({ id, problems: [failure, getCourseErrorStr(id).trim()].filter(Boolean).join('\n\n') });
  };

  override render() {
    const { id, problems } = this.state;
    const { lessonVarObj } = registry;
    // Without any lesson, the header itself tells so and no buttons follow.
    const options = this.lessons.map((lesson) => lesson.getId());
    return (
      <Div makeScreenSize makeScrollable putContentTop>
        <TopBar />
        <DevFilterButtons
          optionsByHeader={{ [options.length ? 'Lesson' : 'No lesson of this course is made that way']: options }}
          selectedOption={id}
          onSelect={this.make}
          marginBottom={20}
        />
        {!!problems && <Div text={problems} makeStandardWidth color="#b00020" />}
        {id && lessonVarObj && (
          <>
            <ConsoleView value={{ entryArr: lessonVarObj.entryArr, issueArr: lessonVarObj.issueArr }} clickToOpen />
            <ConsoleView value={describePath(lessonVarObj)} clickToOpen />
            <ConsoleView value={lessonVarObj} clickToOpen />
          </>
        )}
      </Div>
    );
  }
}

/** The record of the making is kept as far as it got. The lesson that the learner is in stays the active one. */
function tryToMake(lesson: Lesson): string | undefined {
  // Both values are taken before the run, since afterwards they could no longer be told from what
  // the generator put there.
  const { activeLesson } = gState;
  const run = lesson.getFlowState();
  try {
    generatePathFragmentLesson(lesson);
    return undefined;
  } catch (error) {
    // Anything can be thrown, so a value that isn't an Error is turned into text by getErrorJson.
    return error instanceof Error ? error.message : getErrorJson(error);
  } finally {
    // Being in finally, this happens after success and failure alike. The lesson's own flow state
    // is put back too, as the lesson picked here may be the one the learner is in. The record in
    // registry is left alone, because render shows it.
    gState.activeLesson = activeLesson;
    lesson.flowState = run;
  }
}
