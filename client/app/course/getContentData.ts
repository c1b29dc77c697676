import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { ContentData } from '@/curriculum/contentTypes';

declare module '@/core/registry' {
  interface Registry {
    getContentData: typeof getContentData;
  }
}

/** Where the device keeps the server's copy. */
export const CONTENT_DATA_KEY = 'contentData';

/** The curriculum in use: the server's copy, else the built-in one. */
export function getContentData(): ContentData {
  const contentData = gState.contentData ?? editionConfig.contentData;
  if (!contentData) throw new Error('!getContentData');
  return contentData;
}
registry.getContentData = getContentData;
