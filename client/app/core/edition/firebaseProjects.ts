import type { FirebaseProject } from '@/platform/outsideServices.types';
import type { EditionFlags } from '../settingsTypes';

/** The `appId` is the edition's `firebaseAppId`. */
type Project = Omit<FirebaseProject, 'appId'>;

const none: Project = {
  apiKey: '',
  authDomain: '',
  databaseURL: '',
  projectId: '',
  storageBucket: '',
  messagingSenderId: '',
};

/** For the web, by edition. */
export const firebaseProjects: Partial<Record<keyof EditionFlags, Project>> = {
  isUS: none,
  isBrazil: none,
  isGermany: none,
  isIndia: none,
  isFrance: none,
  isItaly: none,
  isNorway: none,
  isUK: none,
};
