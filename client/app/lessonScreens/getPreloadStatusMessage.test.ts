/*
 * Checks the summary for a sign that is on the device, one that isn't, and a task that uses both.
 * The asset sources in settings are replaced before each test, so just one sign has files.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { settings } from '@/core/settings';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import { getPreloadStatusMessage } from './getPreloadStatusMessage';

// In a web build each medium counts as non-loaded, so the platform is set to a phone app.
vi.mock('@/platform/os', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  isPhoneApp: true,
  isWebBuild: false,
}));

beforeEach(() => {
  holdContent();
  const source = () => 1;
  Object.assign(settings, {
    jpgSources: { 'pron_g1_ab[2s]': source },
    mp4Sources: { 'pron_g1_ab[2s]': source },
    pngIllustrations: {},
  });
});

test('tells developers which media of a step are on the device', () => {
  const [here, missing] = [getLU('I')!, getLU('You')!];
  expect(getPreloadStatusMessage(here)).toBe('✅ All pre-loaded');
  expect(getPreloadStatusMessage(missing)).toBe('⚠️ None loaded');
  const task = new Task_YesOrNo({
    taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO',
    mainLu: here,
    luOfText: missing,
  });
  // Two signs with a JPG and an MP4 each make four media, half of them present. The trailing space
  // belongs to the format.
  expect(getPreloadStatusMessage(task)).toBe(
    '1 pre-loaded JPG ⚠️ 1 non-loaded JPG 1 pre-loaded MP4 ⚠️ 1 non-loaded MP4 ',
  );
});
