import type { Share } from './share.types';

/** Many browsers on computers have no share sheet. */
export const share: Share = async ({ url, subject, message }) => {
  if (navigator.share) await navigator.share({ url, title: subject, text: message });
  else await navigator.clipboard.writeText(`${message} ${url}`);
  return { wasCopied: !navigator.share };
};
