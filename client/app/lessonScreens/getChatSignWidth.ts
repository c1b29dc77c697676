import { cw } from '@/core/cw';
import { settings } from '@/core/settings';

/** What the two speakers stand at the edges of: a phone's screen, or a column of that shape. */
export const getChatWidth = () => cw(375);

/** The width of signs, and the most of bubbles, in chats and conversations. */
export const getChatSignWidth = () => 0.77 * getChatWidth();

/** As high as the film needs to fill the width. */
export const getChatSignHeight = () => getChatSignWidth() / settings.videoRatio;
