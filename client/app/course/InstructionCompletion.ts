/*
 * Notes at what time a unit was introduced. The constant answers of isTaskResponse and
 * isInstructionCompletion let a caller tell this record from a task response without checking its
 * class.
 */
import type { LuId } from '@/curriculum/contentTypes';
import { ensureDateClass } from './ensureDateClass';

/** A learner record: a unit was introduced in a lesson. */
export class InstructionCompletion {
  when: Date;
  languageUnitId: LuId;
  objectType = 'InstructionCompletion' as const;

  constructor({ when, languageUnitId }: { when: Date | string | number; languageUnitId: LuId }) {
    // A time of 0 counts as missing too.
    if (!when) throw new Error('f057535177');
    if (!languageUnitId) throw new Error('1731193a4a');
    this.when = ensureDateClass(when);
    this.languageUnitId = languageUnitId;
  }

  getWhen(): Date {
    return this.when;
  }

  isTaskResponse(): boolean {
    return false;
  }

  isInstructionCompletion(): boolean {
    return true;
  }

  getLanguageUnitId(): LuId {
    return this.languageUnitId;
  }
}
