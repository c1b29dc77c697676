import { gState } from './gState';
import { settings } from './settings';

/** Whether developer tools run through lessons without a screen: nothing then goes to a server or service. */
export const getIfTestRun = () => !!(settings.isInFastTestMode || gState.isInFastTestMode || settings.dontUpdateScreen);
