import type { Events } from '@/core/SubComponent';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { joyPageSetup } from './joyPageSetup';
import './JoyTopSection';
import './joyTexts';

/** A page below the mascot, which says what it is about. */
export class JoyPage extends Page {
  constructor(props: object, pageName: Page['pageName'], subTo?: Events) {
    super(props, pageName, emptyPageSettings, subTo);
    joyPageSetup.doFunForPageMaybe(pageName);
  }
}
