/** Harmless warnings of the browser and the view toolkit. */
export const ignoredProblemTexts = [
  'The play() request was interrupted',
  'Invalid style property of "outline"',
  'Invalid style property of "fontSize"',
  'Possible Unhandled Promise Rejection (id: 1)',
  'componentWillMount has been renamed',
  'componentWillReceiveProps has been renamed',
  'componentWillUpdate has been renamed',
  "Can't perform a React state update on a component that hasn't mounted yet",
  'React does not recognize the',
];
