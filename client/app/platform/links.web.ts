import type { ForgetPath, GetOpeningLink, LoadPath, OnLinkOpened, PushPath } from './links.types';

/** As a phone hands in a link: "scheme://" and then the path, here without the host. */
export const getOpeningLink = async () =>
  `web://${history.state?.reloadedAt ?? location.pathname.slice(1) + location.search}`;
getOpeningLink satisfies GetOpeningLink;

/** The browser loads the page anew for another address. */
export const onLinkOpened = (_listener: (link: { url: string }) => void) => {};
onLinkOpened satisfies OnLinkOpened;

export const pushPath = (path: string) => history.pushState({ ...history.state, reloadedAt: undefined }, '', path);
pushPath satisfies PushPath;

export const forgetPath = () => {
  // Browsers allow only so many changes in a while.
  if (location.pathname === '/' && !history.state?.reloadedAt) return;
  history.replaceState({ ...history.state, reloadedAt: undefined }, '', `/${location.search}`);
};
forgetPath satisfies ForgetPath;

export const loadPath = (path: string) => location.assign(path);
loadPath satisfies LoadPath;
