/*
 * Starts a quiz on the open collection, given at least three signs.
 */
import { practiseCollection } from './practiseCollection';
import { traced } from './traced';

export const onPressQuizIcon = traced('onPressQuizIcon', (): void => practiseCollection('Quiz'));
