import type { Locator, Page } from 'playwright-core';

/** The app takes a second tap at one place for a slip until the learner can have seen what the first one did. */
const LOOK_MS = 800;
const SAME_PLACE = 20;

const places = new WeakMap<Page, { x: number; y: number }>();
let isPatient = false;

/** Makes every click of the tests that of a learner, who looks before tapping the same place again. */
export function lookBeforeTapping(page: Page): void {
  if (isPatient) return;
  isPatient = true;
  const locators: Locator = Object.getPrototypeOf(page.locator('body'));
  const { click } = locators;
  locators.click = async function (options) {
    await click.call(this, { ...options, trial: true });
    const { x, y, width, height } = (await this.boundingBox())!;
    const place = { x: x + width / 2, y: y + height / 2 };
    const last = places.get(this.page());
    if (last && Math.hypot(place.x - last.x, place.y - last.y) < SAME_PLACE) await this.page().waitForTimeout(LOOK_MS);
    places.set(this.page(), place);
    await click.call(this, options);
  };
}
