const PIECES = 28;
const TINTS = 5;

export interface ConfettiPiece {
  /** Its drift, as a share of the width. */
  side: number;
  /** How far it flies above its start and then falls below it, as shares of the height. */
  rise: number;
  fall: number;
  /** In degrees. */
  spin: number;
  size: number;
  tint: number;
  round: boolean;
}

/** From 0 to 1. It looks random and is the same every time. */
function scatter(piece: number, trait: number): number {
  const noise = Math.sin((piece + 1) * 12.9898 + trait * 78.233) * 43758.5453;
  return noise - Math.floor(noise);
}

export function confettiPieces(): ConfettiPiece[] {
  return Array.from({ length: PIECES }, (_, index) => ({
    side: (scatter(index, 1) - 0.5) * 1.1,
    rise: 0.25 + scatter(index, 2) * 0.35,
    fall: 0.5 + scatter(index, 3) * 0.6,
    spin: Math.round((scatter(index, 4) - 0.5) * 1080),
    size: Math.round(7 + scatter(index, 5) * 5),
    tint: index % TINTS,
    round: index % 3 === 0,
  }));
}
