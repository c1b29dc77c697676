import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { PageSettings } from './PageSettings';
import type { PageName } from './pageRegistry';

/** The base of every page. Constructing one makes its settings the active ones. */
export class Page<State = object> extends SubComponent<object, State> {
  constructor(
    props: object,
    readonly pageName: PageName,
    pageSettings?: PageSettings,
    subTo?: Events,
  ) {
    if (!pageName && isDevMode) {
      console.log(props, pageName, pageSettings);
      throw new Error('!pageName');
    }
    super(props);
    if (subTo) this.subTo = subTo;
    gState.activePageSettings = pageSettings;
    // Now, not when mounted: the first drawing needs what the page prepares here.
    this.extraComponentDidMount?.();
  }

  override componentDidMount(): void {
    this.listen();
  }
}
