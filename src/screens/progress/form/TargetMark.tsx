import { RoundMark } from '@/ui/figures/RoundMark';

/** The sign of the daily energy target. */
export function TargetMark() {
  return <RoundMark icon="flame" size={44} tone="filled" />;
}
