/** Calls that came before the outside client they need had started, each as its list of arguments. */
export const libraryLoadQueue = {
  reportProblem: [] as unknown[][],
  identifyUserToSegment: [] as unknown[][],
  logEventSegment: [] as unknown[][],
  logPageVisitSegment: [] as unknown[][],
};
