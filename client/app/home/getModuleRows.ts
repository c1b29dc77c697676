import type { Module } from '@/course/Module';
import { getAllModules } from '@/lessonScreens/getAllModules';

/** The first module by itself, the others two by two. */
export function getModuleRows(): Module[][] {
  const [first, ...others] = getAllModules();
  const rows = first ? [[first]] : [];
  for (let i = 0; i < others.length; i += 2) rows.push(others.slice(i, i + 2));
  return rows;
}
