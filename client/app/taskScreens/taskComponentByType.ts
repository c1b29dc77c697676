import { byTaskType, getTaskTypeNames, taskTypeDescriptors } from '@/tasks/taskTypeDescriptors';
import './calculateSizeParams';
import { taskTypeScreens } from './taskTypeScreens';

/** Whoever loads this file has all screens, and their sizes. */
export const taskComponentByType = byTaskType((name) => taskTypeScreens[name].component);
for (const name of getTaskTypeNames()) taskTypeDescriptors[name].componentClass = taskComponentByType[name];
