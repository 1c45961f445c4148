import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { cameraColumn } from '@/ui/camera/CameraPage';
import { Button } from '@/ui/controls/Button';
import { TextButton } from '@/ui/controls/TextButton';
import { Icon } from '@/ui/icon/Icon';
import { Screen } from '@/ui/page/Screen';
import { Body } from '@/ui/text/Body';
import { Text } from '@/ui/text/Text';
import { Title } from '@/ui/text/Title';
import { colors, radius, sans, space } from '@/ui/theme/tokens';

interface UnknownCodeProps {
  onPhotograph: () => void;
  onNotNow: () => void;
  onPick?: () => void;
}

/** Asks the user to add a pack that nobody knows yet. */
export function UnknownCode({ onPhotograph, onNotNow, onPick }: UnknownCodeProps) {
  const t = useT();
  const insets = useSafeAreaInsets();

  return (
    <Screen testID="scan-unknown">
      <ScrollView contentContainerStyle={[styles.body, { paddingTop: insets.top + 48 }]}>
        <View style={[styles.round, styles.mark]}>
          <Icon name="barcode-outline" size={32} color={colors.olive} />
        </View>
        <Title role="heading">{t.scanAskAdd}</Title>
        <Body>{t.scanAskAddBody}</Body>
        {[t.scanAskStepFront, t.scanAskStepTable].map((step, place) => (
          <View key={step} style={styles.step}>
            <View style={[styles.round, styles.number]}>
              <Text style={styles.figure}>{place + 1}</Text>
            </View>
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
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  mark: { width: 68, height: 68 },
  step: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  number: { width: 32, height: 32 },
  figure: { ...sans(15, 'bold'), color: colors.oliveDark },
  stepText: { ...sans(17, 'semibold'), flex: 1, lineHeight: 23 },
  choices: { ...cameraColumn, gap: space.sm, paddingTop: space.sm },
  pick: { alignSelf: 'center', paddingVertical: space.xs },
});
