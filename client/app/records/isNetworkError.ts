/** Whether a request failed because no answer came. */
export function isNetworkError(error: unknown): boolean {
  if (!error) throw new Error('01f54dcbc9');
  return String(error).includes('Network Error');
}
