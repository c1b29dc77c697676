import type { TextArg } from './clientTranslations';

/** A text whose "[placeholders]" take the caller's arguments in their order. */
export const fill =
  (template: string) =>
  (...args: TextArg[]): string => {
    let next = 0;
    return template.replace(/\[[^\]]+\]/g, () => `${args[next++] ?? ''}`);
  };
