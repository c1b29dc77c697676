const SECRET = /token|cookie|auth|password|^code$|(login|pin|verification)-?code$/i;
const SECRET_IN_ADDRESS = /([?&](?:[\w-]*token|code|auth[\w-]*)=)[^&#\s"]+/gi;

/**
 * An error as JSON for reports. Only its data fields count, so a plain error is "{}".
 * Reports travel to the server and outside services: log-in tokens and codes are masked.
 */
export const getErrorJson = (error: unknown, indent?: number): string => JSON.stringify(error, mask, indent);

function mask(name: string, value: unknown): unknown {
  if (value === null || typeof value === 'boolean' || value === undefined) return value;
  if (SECRET.test(name)) return '***';
  return typeof value === 'string' ? maskText(value) : value;
}

/** The body of a request is JSON within a text. */
function maskText(text: string): string {
  if (/^\s*[{[]/.test(text)) {
    try {
      return JSON.stringify(JSON.parse(text), mask);
    } catch {
      // Not JSON after all.
    }
  }
  return text.replace(SECRET_IN_ADDRESS, '$1***');
}
