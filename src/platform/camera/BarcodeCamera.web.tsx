/*
 * Shows the camera's picture and looks for barcodes in it. The camera stream and the barcode
 * reader start independently, and their states merge into the one stage that is reported. The scan
 * loop runs only while that stage is live and the camera is not paused.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type BarcodeHit, type BarcodeReader, loadBarcodeReader } from './barcodes/reader';
import { startScanLoop } from './barcodes/scanLoop';
import { scanTypeFromWebFormat } from './barcodes/scanTypes';
import { CameraVideo } from './browser/CameraVideo';
import { useCameraStream } from './browser/useCameraStream';
import type { BarcodeCameraProps, CameraStage } from './camera.port';
import { useReportedStatus } from './useReportedStatus';

const IDEAL_SIZE = { width: 1280, height: 720 };

type ReaderState = BarcodeReader | 'starting' | 'failed';

function stageOf(camera: CameraStage, reader: ReaderState): CameraStage {
  // A live camera still counts as starting until the reader has loaded, and as failed if the
  // reader did. Any other camera stage passes through, whatever the reader's state.
  return camera === 'live' && typeof reader === 'string' ? reader : camera;
}

export function BarcodeCamera(props: BarcodeCameraProps) {
  // A new attempt changes the key, which mounts a fresh component, so a failed reader is back to
  // starting and is loaded again.
  return <ReadingCamera key={props.attempt} {...props} />;
}

function ReadingCamera({ attempt, torch, paused, onStatus, onRead }: BarcodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const camera = useCameraStream(video, IDEAL_SIZE, attempt, torch);
  const [reader, setReader] = useState<ReaderState>('starting');
  const stage = stageOf(camera.stage, reader);
  useReportedStatus({ ...camera, stage }, onStatus);

  // An effect event sees the latest `onRead` without being a dependency, so a new handler does not
  // restart the scan loop.
  const report = useEffectEvent((hit: BarcodeHit) => onRead(hit.rawValue, scanTypeFromWebFormat(hit.format)));
  const giveUp = useEffectEvent((step: string, failure: unknown) => {
    console.warn(step, failure);
    // This also ends scanning, since the stage is then no longer live.
    setReader('failed');
  });

  useEffect(() => {
    loadBarcodeReader().then(setReader, (failure) => giveUp('barcode viewfinder', failure));
  }, []);

  useEffect(() => {
    if (paused || stage !== 'live' || typeof reader === 'string' || !video.current) return;
    // What this returns becomes the effect's cleanup, which React runs on a pause, a change of
    // stage or reader, and on unmounting.
    return startScanLoop({
      video: video.current,
      canvas: document.createElement('canvas'),
      reader,
      onHit: (hit) => report(hit),
      onError: (failure) => giveUp('barcode decode', failure),
    });
  }, [paused, stage, reader]);

  return <CameraVideo ref={video} />;
}
