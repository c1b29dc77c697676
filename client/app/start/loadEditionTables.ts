import { editionConfig } from '@/core/editionConfig';
import { loadCode } from '@/core/loadCode';
import { settings } from '@/core/settings';
import { isPhoneApp } from '@/platform/os';

/** Puts the edition's big tables into its configuration. A browser takes sign media from the server alone. */
export async function loadEditionTables(tries: number): Promise<void> {
  const [{ contentData }, signMedia] = await Promise.all([
    loadCode(() => import('@/curriculum/contentData'), tries),
    isPhoneApp ? import('@/assets/packagedSignMedia') : undefined,
  ]);
  const tables = { contentData, ...signMedia };
  Object.assign(editionConfig, tables);
  Object.assign(settings, tables);
}
