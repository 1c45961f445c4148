import type { Point } from '../journey/trail';
import type { EffortLevel } from './effort';

/** The harder the goal, the higher the summit and the narrower the hill. The radius is a share of the width. */
const HILLS: Record<EffortLevel, { summitY: number; radius: number }> = {
  gentle: { summitY: 92, radius: 1.15 },
  steady: { summitY: 78, radius: 0.82 },
  demanding: { summitY: 62, radius: 0.58 },
  veryHard: { summitY: 48, radius: 0.44 },
  unrealistic: { summitY: 42, radius: 0.38 },
  unhealthy: { summitY: 42, radius: 0.38 },
};

const SUMMIT_ACROSS = 0.62;

/** It starts where the hill's rim first comes inside `left` and `bottom`. Angles are from the vertical. */
const TRAIL = { dots: 13, aboveRim: 8, left: 16, bottom: 120, endAngle: 0.1 };

export interface Climb {
  summit: Point;
  radius: number;
  /** From the foot upwards. */
  trail: Point[];
}

/** A round hill in a picture of this width, and a trail up its left side. */
export function climbOf(level: EffortLevel, width: number): Climb {
  const summit = { x: SUMMIT_ACROSS * width, y: HILLS[level].summitY };
  const radius = HILLS[level].radius * width;
  const startAngle = Math.min(
    Math.acos(Math.max(-1, 1 - (TRAIL.bottom - summit.y) / radius)),
    Math.asin(Math.min(1, (summit.x - TRAIL.left) / radius)),
  );
  const reach = radius + TRAIL.aboveRim;
  const trail = Array.from({ length: TRAIL.dots }, (_, dot) => {
    const angle = startAngle - (dot / (TRAIL.dots - 1)) * (startAngle - TRAIL.endAngle);
    return { x: summit.x - reach * Math.sin(angle), y: summit.y + radius - reach * Math.cos(angle) };
  });
  return { summit, radius, trail };
}
