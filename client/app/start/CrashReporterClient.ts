import type { CrashReporter } from '@/core/reportProblem';

/** Sends to the crash reporter through its plain web interface; its library outweighs the whole app. */
export class CrashReporterClient implements CrashReporter {
  private readonly address: string;
  private scope = new Scope();

  /** @param dsn "https://KEY@HOST/PROJECT" */
  constructor(
    private readonly dsn: string,
    private readonly release: string,
  ) {
    const [, key, host, project] = /^https?:\/\/([^:@/]+)@([^/]+)\/(\d+)$/.exec(dsn) ?? [];
    if (!key) throw new Error('0c6fe1b7a2');
    this.address = `https://${host}/api/${project}/envelope/?sentry_version=7&sentry_key=${key}`;
  }

  /** What is said within the step holds for the messages captured there. */
  withScope(step: (scope: Scope) => void): void {
    const before = this.scope;
    this.scope = new Scope();
    try {
      step(this.scope);
    } finally {
      this.scope = before;
    }
  }

  captureMessage(message: string): void {
    const event_id = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
    const event = { event_id, timestamp: Date.now() / 1000, platform: 'javascript', release: this.release, message };
    const lines = [{ event_id, dsn: this.dsn }, { type: 'event' }, { ...event, ...this.scope.fields }];
    // A report that gets lost is not reported.
    fetch(this.address, { method: 'POST', body: lines.map((line) => JSON.stringify(line)).join('\n') }).catch(() => {});
  }
}

class Scope {
  readonly fields = { tags: {} as Record<string, string>, extra: {} as Record<string, unknown>, user: {} };

  setTag(name: string, value: string): void {
    this.fields.tags[name] = value;
  }
  setExtra(name: string, value: unknown): void {
    this.fields.extra[name] = value;
  }
  setUser(user: { email: string }): void {
    this.fields.user = user;
  }
}
