/**
 * A name or a title as people send it, and as others get to see it: of a long one the beginning, and nothing of what is no
 * text.
 * @param {unknown} sent @returns {string | undefined}
 */
export const shortText = (sent) => (typeof sent === 'string' ? /^.{0,200}/su.exec(sent)?.[0] : undefined);
