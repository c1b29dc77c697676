/** Event name to its six-character token in the attribution service. An empty token: the event isn't sent. */
export const adjustEvents: Record<string, string> = {
  account_authentication: '',
  finished_2nd_lesson: '',
  learned_first_signs: '',
  finished_1st_module: '',
  finished_2nd_module: '',
  finished_3rd_module: '',
  streak_of_2: '',
  streak_of_3: '',
  streak_of_4: '',
  streak_of_5: '',
  streak_of_7: '',
  streak_of_10: '',
};
