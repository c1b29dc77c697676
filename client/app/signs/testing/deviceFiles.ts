/*
 * Imitates a device's file system and its downloads for tests. The disk is a map from path to
 * content, in which a folder is an entry whose path ends with a slash. Tests hold the same map,
 * reply queue and request list that the functions work on, so they can prepare failures and
 * inspect results.
 */
import type { DeviceFiles } from '@/platform/files.types';

export type Reply = 'whole' | 'missing' | 'cut off' | 'silence';

/** A phone's disk and the line to the bucket. */
export function openDeviceFiles() {
  const disk = new Map<string, string>([
    ['file:///documents/', ''],
    ['file:///cache/', ''],
  ]);
  /** What the bucket does with the next requests; then all goes well. */
  const replies: Reply[] = [];
  const requested: string[] = [];
  const files: DeviceFiles = {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    exists: (file) => disk.has(file),
    list: async (folder) => {
      if (!disk.has(folder)) throw new Error(`No folder ${folder}`);
      const within = [...disk.keys()].filter((path) => path.startsWith(folder) && path !== folder);
      return [...new Set(within.map((path) => path.slice(folder.length).split('/')[0]!))];
    },
    makeFolder: async (folder) => void disk.set(folder, ''),
    download: async (url, file, { signal }) => {
      requested.push(url);
      const reply = replies.shift() ?? 'whole';
      // Hangs until the caller aborts, then rejects before anything is written.
      if (reply === 'silence') await new Promise((_, fail) => signal.addEventListener('abort', fail));
      // Android leaves behind what it has written.
      disk.set(file, reply === 'whole' ? `all of ${url}` : 'Not f');
      if (reply !== 'whole') throw new Error(reply);
    },
    move: async (from, to) => {
      const folder = to.slice(0, to.lastIndexOf('/', to.length - 2) + 1);
      if (!disk.has(folder)) throw new Error(`No folder ${folder}`);
      for (const [path, content] of [...disk].filter(([path]) => path.startsWith(from))) {
        disk.set(to + path.slice(from.length), content);
        disk.delete(path);
      }
    },
  };
  return { files, disk, replies, requested };
}
