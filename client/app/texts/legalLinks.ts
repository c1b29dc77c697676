import { getPrivacyPolicyUrl, getTermsOfServiceUrl } from '@/core/getServerRoot';
import { linkText } from './linkText';

const link = (text: string, url: string) => linkText(text, url, 'underline', '#011E2B');

/** Words that open a page of the edition's server. */
export const legalLinks = {
  terms: (text: string) => link(text, getTermsOfServiceUrl()),
  privacy: (text: string) => link(text, getPrivacyPolicyUrl()),
};
