/** Browsers encode umlauts in links. What can't be decoded stays as it is. */
export function decodeLinkText(text: unknown): string {
  try {
    return decodeURIComponent(String(text));
  } catch {
    return String(text);
  }
}
