/*
 * Shows two stored photos of one pose against each other, with their dates and weights above. The
 * ids come from the address of the screen and are looked up in the settings. If either photo is
 * missing, or their poses differ, a notice with a way back takes the place of the comparison. The
 * split lives here because both the drag on the stage and the buttons below it set it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatWeightWithUnit } from '@/lib/body/units';
import { formatDateWithYear } from '@/lib/time/format';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useParam } from '@/shell/navigation/useParam';
import { useSettings } from '@/state/settings';
import type { ProgressPhoto } from '@/state/stored/progressPhotos';
import { Button } from '@/ui/controls/Button';
import { EmptyState } from '@/ui/notices/EmptyState';
import { Muted } from '@/ui/text/Muted';
import { Title } from '@/ui/text/Title';
import { space } from '@/ui/theme/tokens';
import { PlanPage } from '../form/PlanPage';
import { CompareStage } from './CompareStage';
import { POSE_NAMES } from './poseNames';

const HALF = 50;
/**
 * A button is marked only when the split equals its value exactly: a drag to 25 marks the first,
 * and one to 26 marks none.
 */
const SPLITS = [25, HALF, 75];

/**
 * An id that is absent or matches no photo gives undefined, which the screen treats as a missing
 * photo.
 */
function usePhotoIn(param: string): ProgressPhoto | undefined {
  const id = useParam(param);
  return useSettings(({ progressPhotos }) => progressPhotos.find((photo) => photo.id === id));
}

export function ProgressCompareScreen() {
  const t = useT();
  const locale = useUiLocale();
  const units = useSettings((settings) => settings.units);
  const goBack = useGoBack();
  // The parameters alone decide which photo counts as earlier; the dates are not compared, so
  // whoever opens the screen has to put them in order.
  const earlier = usePhotoIn('left');
  const later = usePhotoIn('right');
  const [split, setSplit] = useState(HALF);
  // One description serves both the action of the notices and the button under the comparison.
  const back = { label: t.back, onPress: goBack };

  function caption({ capturedAt, weightKg }: ProgressPhoto): string {
    // Compared with null because a photo may have been stored without a weight.
    const weight = weightKg === null ? t.noWeight : formatWeightWithUnit(weightKg, units);
    return `${formatDateWithYear(capturedAt, locale)} (${weight})`;
  }

  // The checks run in this order because the poses can be compared only once both photos are known
  // to exist.
  function content() {
    if (!earlier || !later) {
      return <EmptyState icon="images-outline" title={t.photosMissing} body={t.photosMissingBody} action={back} />;
    }
    if (earlier.pose !== later.pose) {
      return <EmptyState icon="alert-circle-outline" title={t.poseMismatch} body={t.poseMismatchBody} action={back} />;
    }
    return (
      <>
        <View style={styles.head}>
          <Title>{t.comparePose(t[POSE_NAMES[earlier.pose]])}</Title>
          <Muted>{`${caption(earlier)} → ${caption(later)}`}</Muted>
        </View>
        <CompareStage earlier={earlier} later={later} split={split} onSplit={setSplit} />
        <View style={styles.splits}>
          {SPLITS.map((value) => (
            <Button
              key={value}
              size="sm"
              variant={value === split ? 'primary' : 'ghost'}
              selected={value === split}
              label={`${value}%`}
              onPress={() => setSplit(value)}
            />
          ))}
        </View>
        <Button variant="ghost" {...back} />
      </>
    );
  }

  return <PlanPage>{content()}</PlanPage>;
}

const styles = StyleSheet.create({
  head: { gap: space.xxs },
  splits: { flexDirection: 'row', justifyContent: 'center', gap: space.sm },
});
