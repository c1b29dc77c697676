import type { AddBackStep, OnBackPress } from './backButton.types';
import { forgetPath } from './links';

/** The place in the browser's history, where every step has an entry: browsers pass over entries added unasked. */
let step = 0;
/** Not before someone listens, and not for what a press of "back" opens. */
let addsSteps = false;

const readStep = (): number => history.state?.step ?? 0;

export const addBackStep = () => {
  if (!addsSteps) return;
  step += 1;
  history.pushState({ step }, '');
};
addBackStep satisfies AddBackStep;

export const onBackPress = (listener: () => boolean) => {
  step = readStep();
  addsSteps = true;
  addEventListener('popstate', () => {
    const isForward = readStep() > step;
    step = readStep();
    if (isForward) return;
    addsSteps = false;
    try {
      if (listener()) return;
      // Where nothing lies before the app, one stays.
      forgetPath();
      history.back();
    } finally {
      addsSteps = true;
    }
  });
};
onBackPress satisfies OnBackPress;
