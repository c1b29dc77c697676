import { registry } from '@/core/registry';
import { sleep } from '@/core/sleep';
import { loadPath } from '@/platform/links';
import { isWebBuild } from '@/platform/os';
import { doFullReset } from './doFullReset';
import { agreeToNextPlaythrough } from './mayPlay';

const WAIT_MS = 1000;

export async function hardReset(): Promise<boolean> {
  const isDone = await doFullReset();
  if (isDone) await sleep(WAIT_MS);
  return isDone;
}

/** Begins anew with the player on the welcome page. Phones have no address to load: they stay where they are. */
export async function hardResetAlgo(): Promise<void> {
  if (!(await hardReset()) || !isWebBuild) return;
  await agreeToNextPlaythrough();
  loadPath('/algo/WelcomePage');
}

registry.hardReset = hardReset;
registry.hardResetAlgo = hardResetAlgo;
