/*
 * Replaces `Math.random` with a seeded sequence, so chance can be repeated.
 */
import { createChance, firstSeed } from './random';

Math.random = createChance(firstSeed);
