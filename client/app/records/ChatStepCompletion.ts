/*
 * Holds one finished chat step with its time and, where there was one, the chosen option and the
 * step that follows. The constructor checks and revives a stored record, the getters hand out its
 * fields.
 */
import { reviveDate } from './reviveDate';
import type { Stored } from './Stored';

/** That the learner went through a step of a chat, and what they answered in it. */
export class ChatStepCompletion {
  when: Date;
  chatStepId: number;
  textOfChosenOption?: string;
  luIdOfChosenOption?: string;
  idOfNextChatStep?: number;

  constructor(record: Stored<ChatStepCompletion>) {
    const when = reviveDate(record.when);
    // A completion without a readable time is refused, and so is one without a step id, where 0
    // counts as missing.
    if (!when) throw new Error('f057535177');
    if (!record.chatStepId) throw new Error('1731193a4a');
    this.when = when;
    this.chatStepId = record.chatStepId;
    // Empty values are left out, so the getters then give undefined.
    if (record.textOfChosenOption) this.textOfChosenOption = record.textOfChosenOption;
    if (record.luIdOfChosenOption) this.luIdOfChosenOption = record.luIdOfChosenOption;
    if (record.idOfNextChatStep) this.idOfNextChatStep = record.idOfNextChatStep;
  }

  getWhen(): Date {
    return this.when;
  }

  getChatStepId(): number {
    return this.chatStepId;
  }

  getTextOfChosenOption(): string | undefined {
    return this.textOfChosenOption;
  }

  getLuIdOfChosenOption(): string | undefined {
    return this.luIdOfChosenOption;
  }

  getIdOfNextChatStep(): number | undefined {
    return this.idOfNextChatStep;
  }
}
