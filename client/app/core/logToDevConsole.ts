import { registry } from './registry';

declare module './registry' {
  interface Registry {
    logConsole: string[];
  }
}

/** Writes to the log that the developer tools show. */
export function logToDevConsole(value: unknown): void {
  const text = typeof value === 'string' ? value : JSON.stringify(value, null, 2);
  registry.logConsole ??= [];
  registry.logConsole.push(text);
  console.log(`📝: ${text}`);
}
