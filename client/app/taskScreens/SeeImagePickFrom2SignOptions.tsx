import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { BoxOptions } from './BoxOptions';
import { MainLuBox } from './MainLuBox';

/** Which sign is this picture? */
export class SeeImagePickFrom2SignOptions extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    return (
      <>
        <MainLuBox showLuIllustration />
        <BoxOptions />
      </>
    );
  }
}
