/** Mixes two colours like "#8fc3fb"; the weight is the share of the first. */
export function mixColours(first: string, second: string, weight?: number): string {
  const share = weight || 0.5;
  const mixed = [1, 3, 5].map((at) => {
    const channel = (colour: string) => Number.parseInt(colour.slice(at, at + 2), 16);
    return Math.round(channel(first) * share + channel(second) * (1 - share))
      .toString(16)
      .padStart(2, '0');
  });
  return `#${mixed.join('')}`;
}
