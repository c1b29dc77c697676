import { etc, hashes, verify } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import { doEval } from '@/core/doEval';
import { editionConfig } from '@/core/editionConfig';
import { addArgs, addEvals } from '@/core/evalsObj';
import { report } from '@/core/report';
import { getHookArguments } from './getHookArguments';

// The phones' script engine has no hash function of its own.
hashes.sha512 = sha512;

/** Registers hook code from the server if its signature proves where it comes from, and runs what changes the start. */
export function acceptHookCode(evalsByKey: Record<string, string>, signature: unknown): void {
  if (!isGenuine(evalsByKey, signature)) {
    report('Hook code without a valid signature was refused');
    return;
  }
  addArgs(getHookArguments());
  addEvals(evalsByKey);
  doEval('Overwrite: contentData');
  doEval('Overwrite: pageSources');
  doEval('Overwrite: settings');
}

/** The signature, in hex digits, is over the JSON text of the hooks. */
function isGenuine(evalsByKey: Record<string, string>, signature: unknown): boolean {
  const { hookCodePublicKey } = editionConfig;
  if (!hookCodePublicKey || typeof signature !== 'string') return false;
  try {
    const signed = new TextEncoder().encode(JSON.stringify(evalsByKey));
    return verify(etc.hexToBytes(signature), signed, etc.hexToBytes(hookCodePublicKey));
  } catch {
    return false;
  }
}
