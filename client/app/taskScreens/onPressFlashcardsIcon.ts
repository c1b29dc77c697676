/*
 * Starts `Flashcards` practice through a handler that `traced` wraps by name.
 */
import { practiseCollection } from '@/engine/practiseCollection';
import { traced } from '@/engine/traced';

export const onPressFlashcardsIcon = traced('onPressFlashcardsIcon', (): void => practiseCollection('Flashcards'));
