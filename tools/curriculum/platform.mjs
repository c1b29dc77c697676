/** All that the app's data asks of the view toolkit, which Node can't read. */
export const Platform = { OS: 'web' };
