// Puts the made-up course, which holds every kind of content, where the local server sends it to the app. Delete
// content/reply.json in the data folder to have the built-in course again.
import { openStore } from '../../server/store.mjs';
import { loadEverythingContent } from './loadCurriculum.mjs';

const { DATA_DIR = 'data' } = process.env;

// The app takes nothing that is older than its own course.
const contentData = { ...(await loadEverythingContent()), msUpdate: Date.now() };
openStore(DATA_DIR).set('content', 'reply', { contentData });
console.log('The server now sends the made-up course.');
