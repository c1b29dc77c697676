import { doEval } from './doEval';
import type { EventName } from './EventName';
import { registry } from './registry';
import { settings } from './settings';

export type Listener = () => void;

declare module './registry' {
  interface Registry {
    notify: typeof notify;
    eventListeners: Record<string, Listener[]>;
    /** Developer tools swap all listeners out for a while; then leaving without having subscribed is no fault. */
    eventListenersHaveBeenReset: boolean;
    /** The last five events, the newest first. */
    notify1: string;
    notify2: string;
    notify3: string;
    notify4: string;
    notify5: string;
  }
}

/** Publishes an event: everyone who subscribed to its name is called before this returns. */
export function notify(name: EventName): void {
  remember(name);
  if (doEval('notify: pre update', name)) return;
  if (!name) throw new Error('5f0c7e21ab');
  if (settings.dontUpdateScreen) return;
  const all = registry.eventListeners;
  const listeners = all?.[name];
  if (settings.clNotifies) {
    console.log(`notify: ${name} | ${listeners ? `listener-count: ${listeners.length}` : 'no listeners'}`);
  }
  // Who subscribes meanwhile joins this round, who leaves is still called: `unsubscribe` makes a new list.
  if (listeners) for (const listener of listeners) listener();
  else if (name === 'ALL_FIELDS' && all) for (const listener of Object.values(all).flat()) listener();
}
registry.notify = notify;

function remember(name: string): void {
  registry.notify5 = registry.notify4;
  registry.notify4 = registry.notify3;
  registry.notify3 = registry.notify2;
  registry.notify2 = registry.notify1;
  registry.notify1 = name;
}

export function subscribe(name: EventName, listener: Listener): void {
  if (typeof name !== 'string') throw new Error('c2b86e90d4');
  if (typeof listener !== 'function') throw new Error(`71ad3f5e08, ${name}`);
  registry.eventListeners ??= Object.create(null) as Record<string, Listener[]>;
  registry.eventListeners[name] ??= [];
  registry.eventListeners[name].push(listener);
}

export function unsubscribe(name: EventName, listener: Listener): void {
  if (typeof name !== 'string') throw new Error("field !== 'string', unsubscribe");
  if (typeof listener !== 'function') throw new Error(`listener !== 'function', ${name}, unsubscribe`);
  const all = registry.eventListeners;
  if (all?.[name]) {
    all[name] = all[name].filter((other) => other !== listener);
  } else if (!registry.eventListenersHaveBeenReset) {
    registry.report?.(`No listeners were found for "${name}"`);
  }
}
