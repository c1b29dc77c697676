import { expect, test, vi } from 'vitest';
import { transText } from '@/texts/transText';
import { applyServerOverwrites } from './applyServerOverwrites';

test('the texts of a language that the server sets are there', async () => {
  applyServerOverwrites({ settingsOverwrite: { language: 'French' } });
  await vi.waitFor(() => expect(transText('Continue')).toBe('Continuer'));
});
