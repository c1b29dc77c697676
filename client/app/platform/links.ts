/*
 * Passes on the links that the system hands to the app. The calls that change a browser's address
 * do nothing here.
 */
import { Linking } from 'react-native';
import type { ForgetPath, GetOpeningLink, LoadPath, OnLinkOpened, PushPath } from './links.types';

export const getOpeningLink = () => Linking.getInitialURL();
getOpeningLink satisfies GetOpeningLink;

export const onLinkOpened = (listener: (link: { url: string }) => void) => {
  // Nothing takes the listener off again, so each further call adds one more.
  Linking.addEventListener('url', listener);
};
onLinkOpened satisfies OnLinkOpened;

export const pushPath = (_path: string) => {};
pushPath satisfies PushPath;

export const forgetPath = () => {};
forgetPath satisfies ForgetPath;

export const loadPath = (_path: string) => {};
loadPath satisfies LoadPath;
