import type { OpenOutside, OpenPage } from './openUrl.types';

/**
 * With `noopener` the result is null even when the tab has opened.
 */
export const openPage = async (url: string) => window.open(url, '_blank', 'noopener');
openPage satisfies OpenPage;

export const openOutside = openPage;
openOutside satisfies OpenOutside;
