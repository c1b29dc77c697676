/*
 * Announces a module with its title and icon, then leads on when the learner presses Continue. The
 * module is settled when the page object is created and serves both the drawing and the choice of
 * the next lesson. Continue follows the active flow plan if it has a next page, else enters a
 * lesson, else opens the home page.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { screenWidth } from '@/core/screenWidth';
import type { Module } from '@/course/Module';
import { enterLesson } from '@/engine/enterLesson';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { pickRandom } from '@/tasks/pickRandom';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { getAllModules } from './getAllModules';
import { getModuleIconSource } from './getModuleIconSource';
import { getNextLessonInModule } from './getNextLessonInModule';

/** Celebrates the step into the next module. */
export default class NewModulePage extends Page {
  constructor(props: object) {
    super(props, 'NewModulePage', backIconPageSettings);
  }

  /**
   * Kept in a field so that the choice is made once per page object. Calling `getModuleReached` in
   * `render` could swap a randomly picked module on a redraw, and `goOn` could then lead into a
   * different one from that shown.
   */
  private module = getModuleReached();

  /**
   * An arrow function, because it is handed to the button as a bare callback and still needs
   * `this.module`.
   */
  goOn = () => {
    const { activeFlowPlan: plan, lessonUserStartedEntering } = gState;
    // A plan with a page left takes precedence, and the lesson waiting in gState stays untouched
    // for later.
    if (plan?.getNextPage()) {
      plan.goNextPage();
      return;
    }
    // The lesson the learner was already on the way to comes first. The module's next undone
    // lesson stands in for it, and is null when all are done.
    const lesson = lessonUserStartedEntering ?? getNextLessonInModule(this.module);
    // Reported even if a substitute lesson was found, and the learner still gets on.
    if (!lessonUserStartedEntering) report('8515885433');
    if (lesson) enterLesson(lesson);
    else goPage('HomePage');
  };

  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), backgroundColor: '#FFF8EE' }}>
        <TopBar />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Div textId="You reached a new module!" fontSizeFS={20} color="#011E2B" textAlignCenter marginBottomCW={56} />
          <Div
            sourceId="ModulePage_BackdropForIcon"
            putImageAsBackground
            widthCW={320}
            heightCW={(320 * 87) / 112}
            putContentCenter
          >
            <Div source={getModuleIconSource(this.module, 1)} sizeCW={100} />
          </Div>
          <Div
            text={this.module.getTitle()}
            accessibilityRole="header"
            makeBold
            fontSizeFS={26}
            color="#011E2B"
            textAlignCenter
            marginTopCW={50}
            marginBottomCW={40}
          />
        </View>
        <Button textId="Continue" onPress={this.goOn} setScreenBottomMargin />
      </View>
    );
  }
}

function getModuleReached(): Module {
  // The module of the lesson being entered outranks `activeModule`, which may still be the module
  // just left. The random pick is the last resort, so the page has something to draw when gState
  // holds none of the three.
  const { lessonUserStartedEntering, activeModule, lastActiveModule } = gState;
  return lessonUserStartedEntering?.getModule() ?? activeModule ?? lastActiveModule ?? pickRandom(getAllModules());
}
