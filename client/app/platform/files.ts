/*
 * Puts the phone's file system behind the URIs and promises of `DeviceFiles`. The slash at the end
 * of an address decides whether `move` handles a folder or a single file.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { DeviceFiles } from './files.types';

const asFolder = (uri: string) => (uri.endsWith('/') ? uri : `${uri}/`);

export const files: DeviceFiles | null = {
  documentDirectory: asFolder(Paths.document.uri),
  cacheDirectory: asFolder(Paths.cache.uri),
  exists: (file) => Paths.info(file).exists,
  list: async (folder) => new Directory(folder).list().map(({ name }) => name),
  // With `idempotent` a folder that exists already raises no error.
  makeFolder: async (folder) => new Directory(folder).create({ idempotent: true }),
  download: async (url, file, options) => {
    await File.downloadFileAsync(url, new File(file), { idempotent: true, ...options });
  },
  move: (from, to) =>
    from.endsWith('/')
      ? new Directory(from).move(new Directory(to))
      : new File(from).move(new File(to), { overwrite: true }),
};
