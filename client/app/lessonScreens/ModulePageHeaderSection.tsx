/*
 * Shows a module's title and icon beside a button that enters one chosen lesson. That lesson is
 * picked once per render and feeds the label, the lesson title and the press handler, so the
 * button enters the lesson that is named above it. The icon is asked for with progress 1, which
 * selects its active variant however far the learner has come.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { Module } from '@/course/Module';
import { enterLesson } from '@/engine/enterLesson';
import { lessonHasBeenStarted } from '@/engine/lessonHasBeenStarted';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import { getModuleIconSource } from './getModuleIconSource';
import { getNextLessonInModule } from './getNextLessonInModule';
import { SmallButton } from './SmallButton';

const DARK = '#011E2B';

/** The module, and the way on in it. */
export function ModulePageHeaderSection({ module }: { module: Module }) {
  // Falls back to the first lesson once all are done, so a finished module can be gone through
  // again. The `!` relies on the module having at least one lesson.
  const lesson = getNextLessonInModule(module) ?? module.getLessons()[0]!;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        width: cw(330),
        marginTop: cw(50),
      }}
    >
      <View style={{ flexShrink: 1, alignItems: 'flex-start' }}>
        <Div text={module.getTitle()} accessibilityRole="header" fontSizeFS={24} color={DARK} />
        <Div
          textId={lessonHasBeenStarted(lesson) ? 'Continue lesson:' : 'Start lesson:'}
          fontSizeFS={14}
          color="#686D73"
          marginTopCW={12}
        />
        <Div text={lesson.getTitle()} fontSizeFS={14} color={DARK} />
        <SmallButton
          text={trans('Continue')}
          buttonId="Continue"
          onPress={() => enterLesson(lesson)}
          marginTop={cw(12)}
        />
      </View>
      <Div
        sourceId="ModulePage_BackdropForIcon"
        putImageAsBackground
        heightNum={0.45 * cw()}
        widthNum={(87 / 112) * 0.45 * cw()}
        putContentCenter
      >
        <Div source={getModuleIconSource(module, 1)} sizeNum={0.196 * cw()} />
      </Div>
    </View>
  );
}
