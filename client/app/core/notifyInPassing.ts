import { startTransition } from 'react';
import { notify } from './notify';

/** Publishes an event that views may answer a moment later, so that what matters more is on screen first. */
export const notifyInPassing = (name: string) => startTransition(() => notify(name));
