/*
 * Shows one example task at a time in a mock lesson screen, with arrows to the previous and next
 * one. show() is the only way to change tasks: it resets the task, sets up a pretended lesson
 * around it and moves to it, and the components drawn here rely on that state being in place. Once
 * an answer is submitted, Verdict appears and its button leads on to the next task.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { topBarHeight } from '@/core/topBarHeight';
import { resetActiveLessonState } from '@/engine/resetActiveLessonState';
import { moveToElement } from '@/engine/showElement';
import { BottomBarSection } from '@/taskScreens/BottomBarSection';
import { bottomBarSectionHeight } from '@/taskScreens/bottomBarHeight';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { getHeaderContent } from '@/taskScreens/getHeaderContent';
import { getLearnContentHeaderHeight } from '@/taskScreens/getSizeParams';
import { taskComponentByType } from '@/taskScreens/taskComponentByType';
import type { Task } from '@/tasks/Task';
import { getDefaultFontSize } from '@/texts/getDefaultFontSize';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { devPage } from './devPage';
import { pretendToBeInLesson } from './pretendToBeInLesson';
import { makeTaskExamples } from './taskExamples';

/** A task of each kind, as a lesson shows it, for whoever changes one. */
class TaskTypes extends SubComponent {
  /**
   * show() changes the index without calling setState, so the redraw depends on these events: the
   * first for another task, the second for the verdict.
   */
  override subTo: Events = ['Changed task/instruction/info-screen', 'Task-answer was submitted'];
  tasks = makeTaskExamples();
  index = 0;

  constructor(props: object) {
    super(props);
    // The fields above are filled as soon as super() returns, so the examples exist by now. The
    // first render needs an active task and could not wait for mounting.
    this.show(0);
  }

  override extraComponentWillUnmount() {
    // Clears the pretended lesson, so that it does not outlive this page.
    resetActiveLessonState();
  }

  show(index: number): void {
    // Wraps at both ends. With 5 examples, going back from 0 gives (-1 + 5) % 5 = 4, and going on
    // from 4 gives 5 % 5 = 0. Adding the length is needed because % keeps the minus sign in
    // JavaScript.
    this.index = (index + this.tasks.length) % this.tasks.length;
    const task = this.tasks[this.index]!;
    // A task may be visited again, and without the reset it would come back with its old answer
    // and verdict.
    task.reset();
    pretendToBeInLesson(task);
    moveToElement(task);
  }

  override render() {
    const task = this.tasks[this.index]!;
    const TaskScreen = taskComponentByType[task.taskType as keyof typeof taskComponentByType];
    // The task's id is the key of its screen, so each task gets a fresh one, even when two in a
    // row are of the same type and share a component.
    return (
      <Div makeScreenSize makeWhite overflow="hidden">
        <Div heightNum={topBarHeight()} putContentLeftAndRight paddingHorizontalCW={14}>
          <Div text="‹" aria-label="Previous" fontSizeFS={28} paddingCW={8} onPress={() => this.show(this.index - 1)} />
          <Div text={`${this.index + 1} ${task.taskType}`} fontSizeFS={7.5} color="#686D73" />
          <Div text="›" aria-label="Next" fontSizeFS={28} paddingCW={8} onPress={() => this.show(this.index + 1)} />
        </Div>
        <Header />
        <Div makeScrollable flexGrow minHeightNum={getAvailableLearnContentHeight()} makeScreenWidth putContentCenter>
          <TaskScreen key={task.id} />
        </Div>
        {task.answerHasBeenSubmitted() && <Verdict task={task} onPress={() => this.show(this.index + 1)} />}
        <BottomBarSection />
      </Div>
    );
  }
}

/**
 * Gets no task passed in: the content comes from the lesson state that show() has set up.
 */
const Header = () => (
  <Div heightNum={getLearnContentHeaderHeight()} paddingTopCW={20} paddingBottomCW={10} putContentCenter>
    <Div text={getHeaderContent()} fontSizeNum={getDefaultFontSize()} color="#011E2B" textAlignCenter />
  </Div>
);

/**
 * Asks the task for its result while drawing, which makes sense only after submission; TaskTypes
 * sees to that.
 */
const Verdict = ({ task, onPress }: { task: Task; onPress: () => void }) => (
  <View style={{ height: bottomBarSectionHeight(), width: screenWidth(), paddingTop: cw(20) }}>
    <Button
      text={task.answerIsCorrect() ? 'Right' : 'Wrong'}
      backgroundColor={task.answerIsCorrect() ? '#D4F2BD' : '#EDEFF2'}
      buttonId="Next task"
      onPress={onPress}
    />
  </View>
);

export default devPage('TaskTypesPage', TaskTypes);
