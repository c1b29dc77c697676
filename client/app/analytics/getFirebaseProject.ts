/*
 * Finds the first entry whose flag is set in the settings, so order counts if several are, and
 * adds the app id to a copy, leaving the shared table unchanged.
 */
import { firebaseProjects } from '@/core/edition/firebaseProjects';
import { settings } from '@/core/settings';
import type { EditionFlags } from '@/core/settingsTypes';
import type { FirebaseProject } from '@/platform/outsideServices.types';

/** The project of this edition. */
export function getFirebaseProject(): FirebaseProject {
  const edition = Object.entries(firebaseProjects).find(([flag]) => settings[flag as keyof EditionFlags]);
  if (!edition) throw new Error('85f2bc14995c4');
  return { ...edition[1], appId: settings.firebaseAppId };
}
