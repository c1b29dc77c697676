import { report } from '@/core/report';
import { getOpeningLink, onLinkOpened } from '@/platform/links';

let path = '';
let openingLinkWasRead = false;

/** The link that opened the app, or the latest one opened since: its path and query. */
export const openedUrl = {
  init(): void {
    getOpeningLink()
      .then(openedUrl.processUrl)
      .catch((error) => report('7dafbcde1b', error));
    onLinkOpened(openedUrl.processUrl);
  },

  processUrl(link?: string | null | { url?: string | null }): void {
    const url = typeof link === 'string' ? link : link?.url;
    // Its query may hold another address.
    if (url) path = url.replace(/^[^?#]*\/\//, '');
    openingLinkWasRead = true;
  },

  /** For a link that has led where it should: nobody begins with it again. */
  forget(): void {
    path = '';
  },

  getPath: (): string => `/${path}`,

  async getPathAsync(): Promise<string> {
    if (!openingLinkWasRead) {
      try {
        openedUrl.processUrl(await getOpeningLink());
      } catch (error) {
        report('c3db17ef78', error);
      }
    }
    return openedUrl.getPath();
  },
};
openedUrl.init();

export const getOpenedUrlPath = openedUrl.getPath;
