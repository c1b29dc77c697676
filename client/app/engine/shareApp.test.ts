/*
 * Runs shareApp against mocks, through a share that fails and one that copies the link.
 */
import { expect, test, vi } from 'vitest';
import { shareApp } from './shareApp';

/**
 * Vitest moves vi.mock calls above the imports, so the mocks they use have to be created in
 * vi.hoisted.
 */
const { alert, share, isLead } = vi.hoisted(() => ({ alert: vi.fn(async () => {}), share: vi.fn(), isLead: vi.fn() }));
vi.mock('@/platform/alert', () => ({ alert }));
vi.mock('@/platform/share', () => ({ share }));
vi.mock('@/core/getIfRundo', () => ({ getIfRundo: isLead }));

test('sharing ends well whatever happens, and only the lead developer hears how', async () => {
  share.mockRejectedValue(new Error('AbortError'));
  await shareApp();
  // isLead still returns undefined here, so the failure stays silent.
  expect(alert).not.toHaveBeenCalled();
  isLead.mockReturnValue(true);
  await shareApp();
  share.mockResolvedValue({ wasCopied: true });
  await shareApp();
  expect(alert.mock.calls).toEqual([['"Error: AbortError"'], ['{\n  "wasCopied": true\n}']]);
});
