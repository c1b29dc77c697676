import type { EditionConfig } from '../settingsTypes';
import { adjustEvents } from './adjustEvents';
import { serverRoots } from './serverRoots';
import { reviewsAndroid, reviewsIOS } from './storeReviews';

/** German Sign Language, taught in German. An outside service without a key or address is off. */
export const germany: EditionConfig & { isGermany: true } = {
  isGermany: true,
  serverId: 'quorvane-germany',
  signLanguage: 'German_Sign_Language',
  mainCountry: 'Germany',
  language: 'German',
  appName: 'Palvido',
  packageName: 'com.brimsel.germany',
  flag: '🇩🇪',
  moduleAuthNotRequiredCount: 2,
  includeBrowsePage: true,
  joinClassroomSlug: 'beitritt-klasse',

  ...serverRoots,
  devServerRoot: '',
  shareUrl: '',
  appStoreUrl: '',
  playStoreUrl: '',
  feedbackUrl: '',

  hookCodePublicKey: '',
  sentryDsn: { web: '', ios: '', android: '' },
  adjustId: '',
  clarityIdAndroid: null,
  facebookAppId: '',
  firebaseAppId: '',
  segmentWriteKeyIOS: '',
  segmentWriteKeyAndroid: '',
  segmentWriteKeyWeb: '',
  adjustEvents,

  reviewsIOS,
  reviewsAndroid,
};
