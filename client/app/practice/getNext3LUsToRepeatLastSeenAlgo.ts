import { report } from '@/core/report';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getLUHs } from '@/records/getLUHs';

/** The three signs that were answered longest ago, however well they are known: what the choice has to beat. */
export function getNext3LUsToRepeatLastSeenAlgo(): LanguageUnit[] | undefined {
  const now = Date.now();
  const lastSeen = (time: Date | null) => time?.getTime() ?? now;
  const units = getLUHs()
    .filter((history) => history.getLU())
    .sort((a, b) => lastSeen(a.getWhenLastSeen()) - lastSeen(b.getWhenLastSeen()))
    .slice(0, 3)
    .map((history) => history.getLU()!);
  if (units.length === 3) return units;
  report('getNext3LUsToRepeatLastSeenAlgo', new Error('e395bc1042'));
  return undefined;
}
