const PAUSE_MS = 3000;

/** For what nothing can stand in for, such as the start's own code. */
export const MANY_TRIES = 10;

/** Loads a part of the app by its `import()`. On a bad line the next try may get through. */
export const loadCode = <Code>(load: () => Promise<Code>, tries = 2): Promise<Code> =>
  load().catch(async (error) => {
    if (tries <= 1) throw error;
    await new Promise((done) => setTimeout(done, PAUSE_MS));
    return loadCode(load, tries - 1);
  });
