import type { ReactNode } from 'react';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { LoadingScreen } from './LoadingScreen';

/** Shows a lesson once the learner's records are there. What comes later draws nothing anew: the task would begin again. */
export class RecordsGate extends SubComponent<{ children: ReactNode }> {
  override subTo: Events = 'User-objects loading status changed';

  override render() {
    return isWaitingForUserObjects() ? <LoadingScreen /> : this.props.children;
  }
}
