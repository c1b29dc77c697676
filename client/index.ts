/*
 * Registers the root component with Expo, once `lostCode` has been loaded.
 */
import { registerRootComponent } from 'expo';
import '@/platform/lostCode';
import { AppEntryEntry } from '@/start/AppEntryEntry';

registerRootComponent(AppEntryEntry);
