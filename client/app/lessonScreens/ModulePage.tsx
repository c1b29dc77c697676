/*
 * Lays out one module as a top bar above a scrolling column, where a header and a lesson list get
 * the same module object. The module is looked up in gState on each render, so code that opens the
 * page sets it there beforehand. Without one, developers get a substitute and everybody else an
 * error.
 */
import { ScrollView, View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { screenWidth } from '@/core/screenWidth';
import type { Module } from '@/course/Module';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { pickRandom } from '@/tasks/pickRandom';
import { getAllModules } from './getAllModules';
import { isInPageTour } from './isInPageTour';
import { ModulePageHeaderSection } from './ModulePageHeaderSection';
import { ModulePageLessonList } from './ModulePageLessonList';

/** A module with its lessons. */
export default class ModulePage extends Page {
  constructor(props: object) {
    super(props, 'ModulePage', backIconPageSettings);
  }

  override render() {
    // The active module wins over the last active one. The fallback, which may throw, runs only
    // when both are null or undefined.
    const module = gState.activeModule ?? gState.lastActiveModule ?? getModuleForDevelopers();
    return (
      <View style={{ width: screenWidth(), height: nonNavbarHeight() }}>
        <TopBar />
        <ScrollView contentContainerStyle={{ alignItems: 'center', paddingBottom: cw(24) }}>
          <ModulePageHeaderSection module={module} />
          <ModulePageLessonList module={module} />
        </ScrollView>
      </View>
    );
  }
}

function getModuleForDevelopers(): Module {
  // Dev mode gets the same module on each render, while the random pick below may change from one
  // render to the next.
  if (isDevMode) return getAllModules()[0]!;
  if (isInPageTour()) return pickRandom(getAllModules());
  throw new Error('6a6e421977');
}
