import { registry } from './registry';

declare module './registry' {
  interface Registry {
    evalsObj: typeof evalsObj;
  }
}

/** Gets the place's argument, if it has one, and then the standard arguments. */
export type Hook = (...args: unknown[]) => unknown;

/** Code that the server registers under the names of fixed places, to change what they do without a new build. */
export const evalsObj = {
  /** As received, or compiled after the first use. */
  funs: Object.create(null) as Record<string, string | Hook>,
  standardArgs: Object.create(null) as Record<string, unknown>,
};
registry.evalsObj = evalsObj;

export const addEvals = (hooks: Record<string, string>) => Object.assign(evalsObj.funs, hooks);
export const addArgs = (values: Record<string, unknown>) => Object.assign(evalsObj.standardArgs, values);
export const addStandardArg = (name: string, value: unknown) => addArgs({ [name]: value });
