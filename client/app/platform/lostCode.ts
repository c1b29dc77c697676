/** All of the app's code comes with it. */
export {};
