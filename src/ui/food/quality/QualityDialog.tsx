/*
 * Explains one scored food in a dialog: its name, a compact score card, the reasons behind the
 * score, an optional note and a foldable text on how scoring works. The caller owns `visible`,
 * while the fold is state kept here, so it outlives a closing for as long as the caller keeps this
 * component mounted, as `QualityPill` does after the first press.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Scored } from '@/lib/catalog/quality/records';
import { Button } from '../../controls/Button';
import { Touchable } from '../../controls/Touchable';
import { Dialog } from '../../dialog/Dialog';
import { FoldChevron } from '../../icon/FoldChevron';
import { Banner } from '../../notices/Banner';
import { Headline } from '../../text/Headline';
import { Kicker } from '../../text/Kicker';
import { Muted } from '../../text/Muted';
import { Text } from '../../text/Text';
import { colors, sans, space } from '../../theme/tokens';
import { ReasonLine } from './ReasonLine';
import { ScoreCard } from './ScoreCard';

interface QualityDialogProps {
  visible: boolean;
  onClose: () => void;
  name: string;
  quality: Scored;
  /**
   * Gets a banner of its own below the reasons; an empty value leaves the banner out.
   */
  detail?: ReactNode;
  testID: string;
}

export function QualityDialog({ visible, onClose, name, quality, detail, testID }: QualityDialogProps) {
  const t = useT();
  // Two ways of closing treat this differently: `dismiss` resets it, while the Close button calls
  // `onClose` directly and so leaves the text unfolded for the next opening.
  const [howShown, setHowShown] = useState(false);

  // Handed to `Dialog` as its `onClose`, so a closing that starts there folds the text before the
  // caller hears of it.
  function dismiss() {
    setHowShown(false);
    onClose();
  }

  return (
    <Dialog visible={visible} onClose={dismiss} testID={testID}>
      <ScrollView contentContainerStyle={styles.content}>
        <Headline role="heading" numberOfLines={3}>
          {name}
        </Headline>
        <ScoreCard quality={quality} compact />
        {quality.reasons.length > 0 ? <Kicker>{t.qualityWhy}</Kicker> : null}
        {quality.reasons.map((reason) => (
          <ReasonLine key={reason} reason={reason} />
        ))}
        {detail ? <Banner>{detail}</Banner> : null}
        <Touchable
          aria-expanded={howShown}
          onPress={() => setHowShown(!howShown)}
          style={styles.fold}
          testID="quality-how"
        >
          <Text style={styles.foldLabel}>{t.productHow}</Text>
          <FoldChevron open={howShown} color={colors.olive} />
        </Touchable>
        {howShown ? <Muted>{t.qualityHow}</Muted> : null}
        <Text style={styles.disclaimer}>{t.qualityDisclaimer}</Text>
      </ScrollView>
      <Button label={t.close} variant="secondary" onPress={onClose} testID="quality-close" />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.sm },
  fold: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  foldLabel: { ...sans(15, 'bold'), color: colors.olive },
  disclaimer: { ...sans(13), textAlign: 'center', color: colors.muted },
});
