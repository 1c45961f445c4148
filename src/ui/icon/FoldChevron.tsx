import { colors } from '../theme/tokens';
import { Icon } from './Icon';

interface FoldChevronProps {
  open: boolean;
  size?: number;
  color?: string;
}

/** Marks a control that unfolds something below it. */
export function FoldChevron({ open, size = 18, color = colors.muted }: FoldChevronProps) {
  return <Icon name={open ? 'chevron-up' : 'chevron-down'} size={size} color={color} />;
}
