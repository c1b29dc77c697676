/**
 * What the edition changes without a new build: newer content, texts, settings. An operator puts it into the data
 * folder as content/reply.json; without it the app's own content holds.
 *
 * @type {import('../routes.mjs').Routes}
 */
export const routes = {
  'GET /api/getContentData': ({ query, store }) => {
    const { contentData, ...overwrites } = store.get('content', 'reply') ?? {};
    const isNewer = contentData?.msUpdate > Number(query.get('msUpdate'));
    return isNewer ? { contentData, ...overwrites } : overwrites;
  },
};
