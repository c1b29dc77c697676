import { sleep } from '@/core/sleep';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';

/** A page without a button, which goes on by itself after a while. */
export class WaitingPage extends Page {
  constructor(
    props: object,
    pageName: Page['pageName'],
    readonly waitMs: number,
  ) {
    super(props, pageName, emptyPageSettings);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.goOnAfterWait();
  }

  async goOnAfterWait(): Promise<void> {
    await sleep(this.waitMs);
    if (!this.unmounted) goFurther('Onboarding-flow continue');
  }
}
