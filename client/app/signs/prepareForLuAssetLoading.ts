import { editionConfig } from '@/core/editionConfig';
import { report } from '@/core/report';
import { files } from '@/platform/files';
import { deviceFolders } from './AssetCategory';
import { getMediaFolder } from './getFilePath';

/** Makes the folders that downloaded media go to. Rejects, after a report, when that fails. */
export async function prepareForLuAssetLoading(): Promise<void> {
  if (!files) return;
  try {
    await makeMissing(files.documentDirectory, [editionConfig.signLanguage]);
    await makeMissing(getMediaFolder(), deviceFolders);
  } catch (error) {
    report('prepareForLuAssetLoading #1', error);
    throw error;
  }
}

async function makeMissing(parent: string, names: string[]): Promise<void> {
  const existing = await files!.list(parent);
  for (const name of names) if (!existing.includes(name)) await files!.makeFolder(`${parent}${name}/`);
}
