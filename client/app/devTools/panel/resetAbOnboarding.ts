import { initAbStuff } from '@/analytics/experiments/initAbStuff';
import { abParams } from '@/core/abParams';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { getCourse } from '@/course/getCourse';

const LESSON_OF_EXPERIMENT = 'STATICS_This_looks_like_2';

/** Draws the experiments anew, from the onboarding and the course as the edition has them. */
export function resetAbOnboarding(): void {
  abParams.onboarding.flow = [...abParams.onboarding.flow_initial];
  getCourse().changeLessonTitle(LESSON_OF_EXPERIMENT, 'This looks like?');
  getCourse().changeLessonSubTitle(LESSON_OF_EXPERIMENT, '');
  initAbStuff(true);
  notify('ALL_FIELDS');
  registry.forceUpdateDevPurposes?.();
  notify('ALL_FIELDS');
}
