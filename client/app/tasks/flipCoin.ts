/** An even chance: whether the millisecond is even. */
export const flipCoin = (): boolean => Date.now() % 2 === 0;
