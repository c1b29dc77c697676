import { gState } from '@/core/gState';
import type { Module } from '@/course/Module';

/** Chooses the module that the module page shows. */
export function setActiveModule(module: Module): void {
  if (!module) throw new Error('ac9f28ed6f');
  gState.activeModule = module;
}
