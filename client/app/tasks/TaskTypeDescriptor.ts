/*
 * Holds the settings of one task type and hands them out through getters. Headers may be fixed
 * texts or functions of the practised unit, which getHeader and getSubHeader resolve on each call.
 * The screen component may be missing until it is set from elsewhere.
 */
import type { ComponentType } from 'react';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TextValue } from '@/texts/TextValue';
import type { Task } from './Task';

type Header = TextValue | ((mainLu: LanguageUnit) => TextValue | undefined);

/** All that there is to say about one type of task. */
export class TaskTypeDescriptor {
  header!: Header;
  subHeader?: Header;
  /**
   * The parameter type never lets classes with different constructor parameters fit here; a caller
   * has to cast before creating a task.
   */
  objectClass!: new (
    params: never,
  ) => Task;
  /** The screen. The module of the screens puts it here. */
  componentClass?: ComponentType;
  /** Each a part of 1 among all types. */
  desiredFrequency!: number;
  desiredFrequencySignTasks?: number;
  desiredFrequencySentenceTasks?: number;
  generator?: (languageUnit: LanguageUnit) => Task;
  plentyOfVerticalSpace!: boolean;
  hardToGuess!: boolean;
  isAllowed!: (unit: LanguageUnit) => boolean;

  /**
   * Methods are told from fields by the prefix get. A method named otherwise would be demanded as
   * a field of the argument.
   */
  constructor(fields: Pick<TaskTypeDescriptor, Exclude<keyof TaskTypeDescriptor, `get${string}`>>) {
    Object.assign(this, fields);
  }

  getHeader(mainLu: LanguageUnit) {
    return typeof this.header === 'function' ? this.header(mainLu) : this.header;
  }

  getSubHeader(mainLu: LanguageUnit) {
    return typeof this.subHeader === 'function' ? this.subHeader(mainLu) : this.subHeader;
  }

  getObjectClass() {
    return this.objectClass;
  }

  getComponentClass() {
    return this.componentClass;
  }

  getDesiredFrequency() {
    return this.desiredFrequency;
  }

  getDesiredFrequencySignTasks() {
    return this.desiredFrequencySignTasks;
  }

  getDesiredFrequencySentenceTasks() {
    return this.desiredFrequencySentenceTasks;
  }

  getGenerator() {
    return this.generator;
  }

  getIfPlentyOfVerticalSpace() {
    return this.plentyOfVerticalSpace;
  }

  getIfHardToGuess() {
    return this.hardToGuess;
  }

  getifAllowed(unit: LanguageUnit) {
    return this.isAllowed(unit);
  }
}
