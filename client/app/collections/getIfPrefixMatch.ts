/** Whether a text begins with another, as stored: case counts. */
export function getIfPrefixMatch(str: string, prefix: string, log?: boolean): boolean {
  if (log) console.log('getIfPrefixMatch', str, prefix);
  return str.startsWith(prefix);
}

/** Whether a text or one of its later words begins with another. Words begin after a hyphen and a bracket, too. */
export function getIfPrefixWordMatch(str: string, prefix: string, log?: boolean): boolean {
  if (log) console.log('getIfPrefixWordMatch', str, prefix);
  if (!str) return false;
  if (str.startsWith(prefix)) return true;
  for (let i = 1; i < str.length; i++) {
    if (' -('.includes(str[i - 1]!) && str.startsWith(prefix, i)) return true;
  }
  return false;
}
