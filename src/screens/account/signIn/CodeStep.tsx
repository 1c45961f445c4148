/*
 * Shows the second step of signing in: the boxes for the code, a message line, the submit button
 * and two ways out. All state and actions come from `useSignIn`; only the countdown to the next
 * resend is kept here. An error marks the boxes as refused as well as filling the message line.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { CODE_LENGTH } from '@/lib/account/signInRules';
import { Button } from '@/ui/controls/Button';
import { TextButton } from '@/ui/controls/TextButton';
import { colors, space } from '@/ui/theme/tokens';
import { CodeBoxes } from './CodeBoxes';
import { MessageLine } from './MessageLine';
import { useCountdown } from './useCountdown';
import type { SignIn } from './useSignIn';

export function CodeStep({ code, resendAt, attempt, shakeOffset, typeCode, submit, sendCode, startOver }: SignIn) {
  const t = useT();
  // `resendAt` is set a minute ahead when a code goes out, so this starts at about 60 and falls to
  // 0, which opens the resend link.
  const wait = useCountdown(resendAt);
  const busy = attempt.busy !== null;
  const mayResend = !busy && wait === 0;

  // The button is disabled for a short code, but the keyboard's submit key is not, so `submit`
  // checks the length itself.
  return (
    <>
      <Animated.View style={{ transform: [{ translateX: shakeOffset }] }}>
        <CodeBoxes
          code={code}
          busy={busy}
          refused={attempt.error !== null}
          onChange={typeCode}
          onSubmit={() => submit(code)}
        />
      </Animated.View>
      <MessageLine error={attempt.error} hint={t.signInCodeHint} />
      <Button
        label={busy ? t.signInChecking : t.signInSubmit}
        loading={busy}
        disabled={code.length < CODE_LENGTH}
        onPress={() => submit(code)}
      />
      <View style={styles.links}>
        <TextButton
          label={wait > 0 ? t.signInResendIn(wait) : t.signInResend}
          color={mayResend ? colors.olive : colors.muted}
          disabled={!mayResend}
          onPress={sendCode}
        />
        <TextButton label={t.signInOtherEmail} disabled={busy} onPress={startOver} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: 'center', gap: 22, marginTop: space.xxs },
});
