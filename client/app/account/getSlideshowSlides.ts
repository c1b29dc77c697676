/*
 * Puts together the slides that present the app, in the order in which they are returned. They are
 * built anew at each call, so language and edition are read at that moment and not when the module
 * loads. The function is also put into the registry, where code can reach it without importing
 * this module.
 */
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { isEnglishLanguage } from '@/texts/isEnglishLanguage';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';

declare module '@/core/registry' {
  interface Registry {
    getSlideshowSlides: typeof getSlideshowSlides;
  }
}

/**
 * The title and text are translated already and can be shown as they are; sourceId names the
 * animation.
 */
export interface Slide {
  sourceId: string;
  title: string;
  text: string;
}

/** What the app shows of itself to newcomers. Fingerspelling has a slide in the US edition only. */
export function getSlideshowSlides({ fingerspelling = true } = {}): Slide[] {
  // Some animations hold English words.
  const withText = isEnglishLanguage() ? '_wText' : '';
  // Takes text ids, so that a text unknown to TextId is a type error, and translates them on the
  // spot.
  const slide = (sourceId: string, title: TextId, text: TextId) => ({
    sourceId,
    title: transText(title),
    text: transText(text),
  });
  // Five slides in the US edition, four elsewhere or when the caller passes fingerspelling: false.
  return [
    slide(
      `Lottie_cultureGrammarEtc${withText}`,
      'Culture & Grammar',
      'Learn powerful ways to express yourself. And learn about Deaf culture!',
    ),
    ...(fingerspelling && settings.isUS
      ? [
          slide(
            'Lottie_fingerspelling',
            'Fun with fingerspelling',
            'Enjoy our fingerspelling-modules. With fingerspelling you can do so much!',
          ),
        ]
      : []),
    slide(
      `Lottie_chooseCollection${withText}`,
      'Collections & Dictionary',
      'Find signs you need in our dictionary. And use collections to learn the signs you want!',
    ),
    slide('Lottie_slowMode', 'Adjustable speed', 'Signs too fast? Click the turtle-icon to slow them down!'),
    slide(
      'Lottie_quizTask',
      'Practice makes perfect!',
      'With our flashcards and quizzes you can retain what you learned!',
    ),
  ];
}
// Runs on import: the registry has no entry from here until something has loaded this module.
registry.getSlideshowSlides = getSlideshowSlides;
