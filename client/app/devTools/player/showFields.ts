import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { alert } from '@/platform/alert';
import { TOKEN_FIELD, toDevJson } from '../toDevJson';

/** Shows what the state, the registry and the statistics keep under a name, however it is capitalised. */
export async function showFields(name: string): Promise<void> {
  const lower = name.toLowerCase();
  const found = [gState, registry, gState.statsObject ?? {}].flatMap((holder) =>
    Object.entries(holder).filter(([field]) => field.toLowerCase() === lower && field !== TOKEN_FIELD),
  );
  for (const [, value] of found) await alert(toDevJson(value));
}
