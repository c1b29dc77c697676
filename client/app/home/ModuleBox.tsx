/*
 * Draws a module as a round of background, icon and title, and opens it on a press. One progress
 * value, a fraction from 0 to 1, picks both the background and the icon. A press makes the module
 * the active one and then leads either straight into a lesson or to the module's page.
 */
import { abParams } from '@/core/abParams';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { getModuleProgress } from '@/course/getModuleProgress';
import type { Module } from '@/course/Module';
import { enterLesson } from '@/engine/enterLesson';
import { getModuleIconSource } from '@/lessonScreens/getModuleIconSource';
import { getNextLessonInModule } from '@/lessonScreens/getNextLessonInModule';
import { goPage } from '@/navigation/goPage';
import { FadeInView } from '@/signs/FadeInView';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { StyledText } from '@/view/StyledText';
import { setActiveModule } from './setActiveModule';

/**
 * In `cw` units, like the margin and the icon size. Neighbours stand 2 * 16 = 32 apart, and each
 * title may reach 14 into that space, which leaves 4 between two long titles.
 */
const SIZE = 110;
const MARGIN = 16;
/** Titles keep to one line, and reach almost to the next one for it. */
const TITLE_OVERHANG = MARGIN - 2;
const ICON_SIZE = 56;

/** A module and how much of it the learner has done. */
export function ModuleBox({ module }: { module: Module }) {
  const progress = getModuleProgress(module);
  const iconWidth = ICON_SIZE * module.getUpscale();
  // Comes to 110 + 2 * 14 = 138 units. The title is fitted to this width and also limited to it,
  // and the negative margins below let it stand out on both sides of the narrower box.
  const titleWidth = cw(SIZE + 2 * TITLE_OVERHANG);
  return (
    <FadeInView style={{ marginHorizontal: cw(MARGIN), marginBottom: cw(15) }}>
      <Clickable label={`ModuleBox ${module.getId()}`} onPress={() => press(module)} style={{ width: cw(SIZE) }}>
        <Div sourceId={getBackgroundId(progress)} putImageAsBackground sizeCW={SIZE} putContentCenter>
          <Div
            source={getModuleIconSource(module, progress)}
            sizeCW={iconWidth}
            marginLeftCW={iconWidth * module.getMarginLeft()}
          />
        </Div>
        <StyledText
          text={module.getTitle()}
          fitWidthNum={titleWidth}
          numberOfLines={1}
          style={{
            marginTop: cw(4),
            marginHorizontal: -cw(TITLE_OVERHANG),
            maxWidth: titleWidth,
            fontFamily: 'bold',
            fontSize: fs(15),
            color: '#011E2B',
            textAlign: 'center',
          }}
        />
      </Clickable>
    </FadeInView>
  );
}

/**
 * The numbers in the names are steps, not the exact progress: 0.1 gives the picture for 40, 0.6
 * the one for 70, and only a full 1 the one for 100. Any start, however small, leaves the empty
 * picture.
 */
function getBackgroundId(progress: number): string {
  if (progress === 0) return 'ModuleBox_0_percent';
  if (progress < 0.6) return 'ModuleBox_40_percent';
  return progress < 1 ? 'ModuleBox_70_percent' : 'ModuleBox_100_percent';
}

function press(module: Module): void {
  gState.buttonPressHistory.push(`ModuleBox <${gState.activePage}>`);
  // Set before the branch, so it holds for both ways on.
  setActiveModule(module);
  const lesson = getNextLessonInModule(module);
  // The module's page also opens when the module has no next lesson, even if the setting would
  // skip it.
  if (lesson && abParams.lessonEnter.skipModulePage) enterLesson(lesson);
  else goPage('ModulePage');
}
