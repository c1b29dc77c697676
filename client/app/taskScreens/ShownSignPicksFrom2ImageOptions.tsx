/*
 * Shows a sign above two picture options and draws both again when the answer is submitted.
 */
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { BoxOptions } from './BoxOptions';
import { MainLuBox } from './MainLuBox';

/** What does this sign mean? */
export class ShownSignPicksFrom2ImageOptions extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    return (
      <>
        <MainLuBox />
        <BoxOptions />
      </>
    );
  }
}
