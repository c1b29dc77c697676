/** What the playback of a video publishes, by the names that views subscribe to. */
export const signEvents = (videoId: string) => ({
  started: `Sign ${videoId} started playing` as const,
  finished: `Sign ${videoId} finished playing` as const,
  restarted: `Sign ${videoId} is no longer finished` as const,
  pressedToPlay: `Update ReplayLayer ${videoId}` as const,
  problem: `Problems with sign ${videoId}` as const,
});
