/*
 * Renders the notifications page to static markup twice, before and after an experiment variant is
 * applied, and checks that the heading changes with it.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';
import { runExperimentFunction } from '@/analytics/experiments/applyExperiments';
import AskNotificationsPage from './AskNotificationsPage';

// Stands in for the device's screen: window and screen share one fixed size, so the layout helpers
// have numbers to reckon with outside a device.
vi.mock('@/platform/screen', () => {
  const size = { width: 390, height: 844 };
  return { getWindow: () => size, getScreen: () => size, getStatusBarHeight: () => 0, onDimensionsChange: () => {} };
});

// The first reading has to come before runExperimentFunction, as the variant's wording stays in
// force afterwards. It also shows that the page takes its text at render time, not when the module
// is loaded.
test('the question is put in the words of the experiment', () => {
  const read = () => renderToStaticMarkup(<AskNotificationsPage />);
  expect(read()).toContain('Erinnerungen halten');
  runExperimentFunction('V3');
  expect(read()).toContain('kommt 35 % weiter');
});
