import { isDevMode } from './isDevMode';
import { registry } from './registry';

declare module './registry' {
  interface Registry {
    prodWrap: typeof prodWrap;
    /** The label of the step started last. */
    lastProdWrap: string;
  }
}

/**
 * Runs a step of a flow that must go on whatever happens: a failure goes to the handler or is reported under the label.
 * Developer mode lets it through.
 */
export function prodWrap<T>(step: () => T, label?: string): T | undefined;
export function prodWrap<T, Instead>(step: () => T, handler: (error: unknown) => Instead): T | Instead;
export function prodWrap<T>(step: () => T, labelOrHandler?: string | ((error: unknown) => unknown)): unknown {
  const label = typeof labelOrHandler === 'string' ? labelOrHandler : undefined;
  if (label) registry.lastProdWrap = label;
  if (isDevMode) return step();
  try {
    return step();
  } catch (error) {
    if (typeof labelOrHandler === 'function') return labelOrHandler(error);
    registry.report?.(...(label ? [label, error] : [error]));
    return undefined;
  }
}
registry.prodWrap = prodWrap;
