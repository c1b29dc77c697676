import { AppState } from 'react-native';

export type Presence = 'active' | 'inactive';

/**
 * Tells when the learner leaves the app and comes back, each once. Phones and browsers name the ways of being away
 * differently ("background", "inactive", or both in a row).
 */
export function listenAppState(listener: (now: Presence) => void) {
  let last: Presence = AppState.currentState === 'background' ? 'inactive' : 'active';
  return AppState.addEventListener('change', (state) => {
    const now = state === 'active' ? 'active' : 'inactive';
    if (now === last) return;
    last = now;
    listener(now);
  });
}
