/** A text that the parser reads with more confidence than this needs no training. */
export const isUnderstood = (accuracy: number) => accuracy > 0.7;
