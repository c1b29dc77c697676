import { settings } from '@/core/settings';
import { isAndroid, isIos, isWebBuild } from '@/platform/os';

/** Where the server says what is newer than a copy of the content. The web page asks there before the app runs. */
export function getContentAddress(msUpdate?: number): string {
  const query = {
    msUpdate: msUpdate ?? '',
    codeDateMs: settings.codeDateMs,
    isAndroid: Number(isAndroid),
    isIos: Number(isIos),
    isWeb: Number(isWebBuild),
  };
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `/api/getContentData?${pairs.join('&')}`;
}
