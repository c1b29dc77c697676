import { mkdirSync, writeFileSync } from 'node:fs';
import plugins from 'expo/config-plugins.js';

const { AndroidConfig, withAndroidManifest, withDangerousMod } = plugins;

/** The device's store (expo-sqlite, kv-store.js), and what it was about to write. */
const includes = ['ExpoSQLiteStorage', 'ExpoSQLiteStorage-journal']
  .map((file) => `<include domain="file" path="SQLite/${file}"/>`)
  .join('');

/** Up to Android 11, and from 12 on. */
const rules = {
  backup_rules: `<full-backup-content>${includes}</full-backup-content>`,
  data_extraction_rules: `<data-extraction-rules><cloud-backup>${includes}</cloud-backup><device-transfer>${includes}</device-transfer></data-extraction-rules>`,
};

/**
 * Has Android's backup carry what was learned to the next phone, and nothing else: there nobody can read the log-in token, and
 * outside services would take both phones for one.
 * @param {import('expo/config').ExpoConfig} config
 */
export default function backUpRecords(config) {
  const withRules = withDangerousMod(config, [
    'android',
    (android) => {
      const folder = `${android.modRequest.platformProjectRoot}/app/src/main/res/xml`;
      mkdirSync(folder, { recursive: true });
      for (const [name, xml] of Object.entries(rules)) writeFileSync(`${folder}/${name}.xml`, xml);
      return android;
    },
  ]);
  return withAndroidManifest(withRules, (android) => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$, {
      'android:fullBackupContent': '@xml/backup_rules',
      'android:dataExtractionRules': '@xml/data_extraction_rules',
    });
    return android;
  });
}
