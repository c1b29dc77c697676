import { editionConfig } from '@/core/editionConfig';
import { report } from '@/core/report';
import { files } from '@/platform/files';
import { deviceFolders } from './AssetCategory';
import { getMediaFolder } from './getFilePath';

/** Makes the folders that downloaded media go to. Rejects, after a report, when that fails. */
export async function prepareForLuAssetLoading(): Promise<void> {
  if (!files) return;
  try {
    await takeOutOfBackups();
    await makeMissing(files.cacheDirectory, [editionConfig.signLanguage]);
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

/** Older builds filled the learner's backups with what can be downloaded again. */
async function takeOutOfBackups(): Promise<void> {
  const { cacheDirectory, documentDirectory, list, move } = files!;
  const folder = editionConfig.signLanguage;
  if (!(await list(documentDirectory)).includes(folder) || (await list(cacheDirectory)).includes(folder)) return;
  await move(`${documentDirectory}${folder}/`, getMediaFolder()).catch((error) => report('takeOutOfBackups', error));
}
