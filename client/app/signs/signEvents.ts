/** What the playback of a video publishes, by the names that views subscribe to. */
export const signEvents = (videoId: string) => ({
  started: `Sign ${videoId} started playing`,
  finished: `Sign ${videoId} finished playing`,
  restarted: `Sign ${videoId} is no longer finished`,
  pressedToPlay: `Update ReplayLayer ${videoId}`,
  problem: `Problems with sign ${videoId}`,
});
