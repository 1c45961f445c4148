import { BackCamera } from './BackCamera';
import { SCAN_BARCODE_TYPES } from './barcodes/scanTypes';
import type { BarcodeCameraProps } from './camera.port';

const SETTINGS = { barcodeTypes: [...SCAN_BARCODE_TYPES] };

export function BarcodeCamera({ attempt, paused, onRead, ...camera }: BarcodeCameraProps) {
  // The handler stays while paused: taking it away would rebind the camera, and the picture would blink.
  function report({ data, type }: { data: string; type: string }) {
    if (!paused) onRead(String(data), SCAN_BARCODE_TYPES.find((known) => known === type) ?? null);
  }

  return (
    <BackCamera
      key={attempt}
      brokenStage="blocked"
      barcodeScannerSettings={SETTINGS}
      onBarcodeScanned={report}
      {...camera}
    />
  );
}
