/** "Do Full-Reset!" and "do full reset" are the same command. */
export const normalizeDevCommand = <T extends string | undefined>(text: T) =>
  text?.toLowerCase().replace(/[- .!?'’]/g, '') as T;
