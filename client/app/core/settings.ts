import { defaultSettings } from './defaultSettings';
import { devParams } from './devParams';
import { editionConfig } from './editionConfig';
import { isInterfaceLanguage } from './interfaceLanguages';
import { isDevMode } from './isDevMode';
import { registry } from './registry';
import type { Settings } from './settingsTypes';
import { spareSettings } from './spareSettings';

declare module './registry' {
  interface Registry {
    settings: Settings;
  }
}

const LONGEST_DEVELOPER_WINDOW_MS = 12 * 3600 * 1000;
if (defaultSettings.devMS > defaultSettings.codeDateMs + LONGEST_DEVELOPER_WINDOW_MS) throw new Error('9d41c07be2');

/** The configuration. Read a key when it is needed: the server, developer tools and experiments change some. */
export const settings: Settings = {
  ...spareSettings,
  ...defaultSettings,
  ab: {},
  ...editionConfig,
  ...(isDevMode && devParams.settingsOverwrite),
};
registry.settings = settings;

/** Sets a key whose name or value comes from outside. An unknown language would break every text, so it is ignored. */
export function setSetting(name: string, value: unknown): void {
  if (name === '__proto__' || (name === 'language' && !isInterfaceLanguage(value))) return;
  (settings as Record<string, unknown>)[name] = value;
}

/** Takes over the keys that a server reply overwrites. */
export function overwriteSettings(values: unknown): void {
  if (!values || typeof values !== 'object') return;
  for (const [name, value] of Object.entries(values)) setSetting(name, value);
}
