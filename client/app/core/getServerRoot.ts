/*
 * Works out the server's root on first use and builds the addresses of the legal pages from it.
 */
import { isWebBuild } from '@/platform/os';
import { editionConfig } from './editionConfig';
import { isDevMode } from './isDevMode';

let root = '';

/** What every request's address begins with, without a trailing "/". */
export function getServerRoot(): string {
  // Kept once it is filled, so a later change of `editionConfig.serverRoot` has no effect.
  root ||= isWebBuild && isDevMode ? 'http://localhost:8080' : editionConfig.serverRoot;
  if (!root) throw new Error('8fe143df36');
  return root;
}

export const getPrivacyPolicyUrl = () => `${getServerRoot()}/privacy-policy`;
export const getTermsOfServiceUrl = () => `${getServerRoot()}/terms-of-service`;
