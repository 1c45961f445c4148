/** Lets drawing and input go first, and resolves as soon as they have. */
export type GiveTurn = () => Promise<void>;
