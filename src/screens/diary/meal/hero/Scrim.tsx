import { EdgeFade } from '@/ui/scroll/EdgeFade';

const SHADE = 'rgb(8, 10, 8)';

interface ScrimProps {
  edge: 'top' | 'bottom';
  height: number;
  strength: number;
}

/** Darkens one edge of a picture, so that light text is readable on any. */
export function Scrim({ edge, height, strength }: ScrimProps) {
  return <EdgeFade edge={edge} size={height} color={SHADE} strength={strength} />;
}
