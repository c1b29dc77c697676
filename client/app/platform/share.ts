/*
 * Opens the phone's own share sheet through React Native. The code itself copies nothing, so a
 * share that resolves reports wasCopied as false.
 */
import { Share } from 'react-native';
import { isAndroid } from './os';
import type { Share as ShareFunction } from './share.types';

export const share: ShareFunction = async ({ url, subject, message }) => {
  // Android knows no address beside the text.
  await Share.share({ url, title: subject, message: isAndroid ? `${message} ${url}` : message }, { subject });
  return { wasCopied: false };
};
