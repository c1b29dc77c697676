/** The sign media that travel with the app: stills and films by video id, pictures of meanings by unit. */
export { jpgSources } from './drawn/jpgSources';
export { mp4Sources } from './drawn/mp4Sources';
export { pngIllustrations } from './drawn/pngIllustrations';
