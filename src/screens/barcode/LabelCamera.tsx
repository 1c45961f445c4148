/*
 * Shows a full-screen camera for photographing a pack, with a counter, a shutter and a done
 * button. The caller holds the photos and passes back their count, which drives the controls here.
 * A press goes through `shoot`, which takes the photo, hands it over and readies the camera again.
 * A refused permission or a camera fault goes to `onUnavailable`, which leaves the way out to the
 * caller.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { JPEG_QUALITY } from '@/lib/config/constants';
import type { PhotoTaker } from '@/platform/camera/camera.port';
import { PhotoCamera } from '@/platform/camera/PhotoCamera';
import { lightPressFeedback } from '@/platform/device/haptics';
import type { PickedPhoto } from '@/platform/photos/library.port';
import { CameraBar } from '@/ui/camera/CameraBar';
import { CameraHint } from '@/ui/camera/CameraHint';
import { CameraPage, cameraColumn } from '@/ui/camera/CameraPage';
import { cameraColors } from '@/ui/camera/cameraColors';
import { Shutter } from '@/ui/camera/Shutter';
import { useCamera } from '@/ui/camera/useCamera';
import { Button } from '@/ui/controls/Button';
import { useCloseOnBack } from '@/ui/dialog/useCloseOnBack';
import { Text } from '@/ui/text/Text';
import { sans, space, tabular } from '@/ui/theme/tokens';

interface LabelCameraProps {
  /** The photos that the screen holds, and the most that it takes. */
  count: number;
  /**
   * At this count the shutter is disabled, while the done button stays usable.
   */
  max: number;
  /** The screen is still preparing a photo. */
  busy?: boolean;
  hint: string;
  onShot: (photo: PickedPhoto) => void;
  /**
   * Reachable once there is at least one photo, because the button is not drawn at a count of 0.
   */
  onDone?: () => void;
  onClose: () => void;
  /** The camera was refused or has failed, as the message says. */
  onUnavailable: (message: string) => void;
}

/** Hands over a photo for each press of the shutter, and keeps none. */
export function LabelCamera({ count, max, busy, hint, onShot, onDone, onClose, onUnavailable }: LabelCameraProps) {
  const t = useT();
  useCloseOnBack(true, onClose);
  const insets = useSafeAreaInsets();
  const { access, stage, trouble, torch, viewProps } = useCamera();
  const taker = useRef<PhotoTaker>(null);
  const [taking, setTaking] = useState(false);
  // A second press can come before the shutter has been drawn disabled.
  const pressed = useRef(false);

  // A refused permission takes precedence over a camera fault. With any other access status, the
  // value is whatever `trouble` reports.
  const problem = access.status === 'declined' || access.status === 'blocked' ? access.status : trouble;
  // An effect event sees the current callback and strings without being a dependency. Otherwise a
  // new `onUnavailable` from a parent render could report the same problem again.
  const giveUp = useEffectEvent(() => onUnavailable(problem === 'failed' ? t.cameraOpenFail : t.cameraDenied));
  useEffect(() => {
    if (problem) giveUp();
  }, [problem]);

  async function shoot() {
    if (pressed.current) return;
    // A ref changes at once, while the `taking` state shows up with the next render. The ref does
    // the blocking and the state does the drawing.
    pressed.current = true;
    lightPressFeedback();
    setTaking(true);
    try {
      // Without a mounted camera this yields undefined, and no photo is handed over.
      const photo = await taker.current?.takePhoto(JPEG_QUALITY);
      if (photo) onShot(photo);
    } catch {
      onUnavailable(t.cameraOpenFail);
    }
    // Runs after a failed shot as well. The optional call covers a camera that has been unmounted
    // in the meantime, for instance because the caller closed it on the error.
    taker.current?.resume();
    pressed.current = false;
    setTaking(false);
  }

  // Joins the shot being taken here with the caller's preparation of an earlier one. The done
  // button is disabled for both, so the user cannot finish while a photo is still on its way.
  const waiting = taking || busy;
  return (
    <CameraPage style={styles.page}>
      {access.status === 'granted' ? <PhotoCamera ref={taker} {...viewProps} /> : null}
      <CameraBar closeLabel={t.close} onClose={onClose} torch={torch}>
        <CameraHint>{hint}</CameraHint>
      </CameraBar>
      <View style={[styles.band, { paddingBottom: insets.bottom + space.md }]}>
        <View style={styles.controls}>
          <View style={styles.side}>{count > 0 ? <Text style={styles.count}>{`${count}/${max}`}</Text> : null}</View>
          <Shutter
            label={t.labelTakePhoto}
            onPress={shoot}
            disabled={stage !== 'live' || count >= max}
            busy={waiting}
            spins
          />
          <View style={styles.side}>
            {count > 0 ? <Button label={t.done} variant="clay" size="sm" disabled={waiting} onPress={onDone} /> : null}
          </View>
        </View>
      </View>
    </CameraPage>
  );
}

/**
 * The two side boxes share the free width equally, even when empty, which keeps the shutter
 * centred as the counter and the done button appear.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', backgroundColor: cameraColors.black },
  band: { paddingTop: space.md, backgroundColor: cameraColors.shade },
  controls: { ...cameraColumn, flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'center' },
  count: { ...sans(17, 'bold'), ...tabular, color: cameraColors.text },
});
