/*
 * Runs a whole scan on one screen, from camera or typed digits to a result or a miss. `useScanner`
 * is called once here, and the object it returns goes down to the viewfinder, sheet and form, so
 * they share the camera, the digits and the last miss. `pageOf` picks the page from that state at
 * each render. A found food leaves through the lookup handlers, collected from the remaining
 * props.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { CameraBar } from '@/ui/camera/CameraBar';
import { CameraHint } from '@/ui/camera/CameraHint';
import { CameraPage } from '@/ui/camera/CameraPage';
import { CameraVeil } from '@/ui/camera/CameraVeil';
import { Button } from '@/ui/controls/Button';
import { ManualEntry } from './ManualEntry';
import { ScanSheet } from './ScanSheet';
import { UnknownCode } from './UnknownCode';
import type { LookupHandlers } from './useCodeLookup';
import { type Scanner, useScanner } from './useScanner';
import { Viewfinder } from './Viewfinder';

export interface BarcodeScannerProps extends LookupHandlers {
  onCancel(): void;
  /** Offers to pick the product of an unknown code. */
  onTeach?(code: string): void;
  /** Offers, on a page of its own, to photograph the pack of an unknown code. */
  onAddLabel?(code: string): void;
  footer?: ReactNode;
}

function pageOf({ camera, typing }: Scanner): 'starting' | 'camera' | 'manual' {
  // Typing wins over the access status, so a user who chose to type stays on the form even with a
  // working camera.
  if (typing || camera.trouble) return 'manual';
  if (camera.access.status === 'pending') return 'starting';
  return camera.access.status === 'granted' ? 'camera' : 'manual';
}

/** It goes nowhere by itself: every way out is a callback. */
export function BarcodeScanner({ onCancel, onTeach, onAddLabel, footer, ...handlers }: BarcodeScannerProps) {
  const t = useT();
  const scanner = useScanner(handlers);
  const page = pageOf(scanner);
  // Other misses give null: without a code known to be readable there is nothing to teach or
  // photograph.
  const unknown = scanner.miss?.status === 'unknown' ? scanner.miss.code : null;
  const teach = unknown && onTeach ? () => onTeach(unknown) : undefined;

  // Returns only after the hooks have run, so their order holds. `scanAgain` clears the miss,
  // which brings the scanner back on the next render.
  if (unknown && onAddLabel) {
    return <UnknownCode onPhotograph={() => onAddLabel(unknown)} onNotNow={scanner.scanAgain} onPick={teach} />;
  }

  const teachButton = teach ? <Button label={t.scanTeach} variant="clay" onPress={teach} testID="scan-teach" /> : null;
  return (
    <CameraPage testID="barcode-scanner">
      {page === 'starting' ? <CameraVeil /> : null}
      {page === 'camera' ? <Viewfinder scanner={scanner} /> : null}
      {page === 'manual' ? <ManualEntry scanner={scanner} teachButton={teachButton} footer={footer} /> : null}
      <CameraBar closeLabel={t.scanClose} onClose={onCancel} torch={page === 'camera' ? scanner.camera.torch : null}>
        <CameraHint role="heading" numberOfLines={1} style={styles.title}>
          {page === 'manual' ? t.scanTypeInstead : t.scanTitle}
        </CameraHint>
      </CameraBar>
      {page === 'camera' ? <ScanSheet scanner={scanner} teachButton={teachButton} footer={footer} /> : null}
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  // The frame's surround already darkens the picture here.
  title: { fontSize: 17, backgroundColor: 'transparent' },
});
