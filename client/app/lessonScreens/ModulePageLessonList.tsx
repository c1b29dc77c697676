/*
 * Draws one box per lesson in the order `getLessons` gives, keyed by lesson id, so ids must be
 * unique within a module.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { Module } from '@/course/Module';
import { ModulePageLessonBox } from './ModulePageLessonBox';

export const ModulePageLessonList = ({ module }: { module: Module }) => (
  <View style={{ marginTop: 0.193 * cw() }}>
    {module.getLessons().map((lesson) => (
      <ModulePageLessonBox key={lesson.getId()} lesson={lesson} />
    ))}
  </View>
);
