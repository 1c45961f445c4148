/*
 * Fills the screen when a code was read but belongs to no known product, and explains in two
 * numbered steps how to add the pack. It neither sees the code nor navigates: each button calls
 * back, and `BarcodeScanner` has already bound the code into the callbacks that need it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { cameraColumn } from '@/ui/camera/CameraPage';
import { Button } from '@/ui/controls/Button';
import { TextButton } from '@/ui/controls/TextButton';
import { NumberMark } from '@/ui/figures/NumberMark';
import { RoundMark } from '@/ui/figures/RoundMark';
import { Screen } from '@/ui/page/Screen';
import { Body } from '@/ui/text/Body';
import { Text } from '@/ui/text/Text';
import { Title } from '@/ui/text/Title';
import { sans, space } from '@/ui/theme/tokens';

interface UnknownCodeProps {
  onPhotograph: () => void;
  /**
   * Bound to `scanAgain`, so it resumes scanning with the miss and digits cleared and does not
   * close the scanner.
   */
  onNotNow: () => void;
  /**
   * Left out when the scanner was given no `onTeach`; the link is then not drawn.
   */
  onPick?: () => void;
}

/** Asks the user to add a pack that nobody knows yet. */
export function UnknownCode({ onPhotograph, onNotNow, onPick }: UnknownCodeProps) {
  // The two step texts also serve as React keys, so they must differ from each other in every
  // language.
  const t = useT();
  // The top inset pads the scrolling body and the bottom one the choices. These sit outside the
  // `ScrollView`, so the buttons stay in reach however long the text grows.
  const insets = useSafeAreaInsets();

  return (
    <Screen testID="scan-unknown">
      <ScrollView contentContainerStyle={[styles.body, { paddingTop: insets.top + 48 }]}>
        <RoundMark icon="barcode-outline" size={68} tone="quiet" />
        <Title role="heading">{t.scanAskAdd}</Title>
        <Body>{t.scanAskAddBody}</Body>
        {[t.scanAskStepFront, t.scanAskStepTable].map((step, place) => (
          <View key={step} style={styles.step}>
            <NumberMark number={place + 1} />
            <Text style={styles.stepText}>{step}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.choices, { paddingBottom: insets.bottom + 16 }]}>
        <Button label={t.scanAddIt} icon="camera" onPress={onPhotograph} testID="scan-add-it" />
        <Button label={t.scanNotNow} variant="ghost" onPress={onNotNow} testID="scan-not-now" />
        {onPick ? (
          <TextButton label={t.scanPickProduct} onPress={onPick} style={styles.pick} testID="scan-pick" />
        ) : null}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { ...cameraColumn, gap: space.md, paddingBottom: space.md },
  step: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  stepText: { ...sans(17, 'semibold'), flex: 1, lineHeight: 23 },
  choices: { ...cameraColumn, gap: space.sm, paddingTop: space.sm },
  pick: { alignSelf: 'center', paddingVertical: space.xs },
});
