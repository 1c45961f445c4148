import { useCallback, useState } from 'react';
import { useStore } from 'zustand';
import { useReaderMissing } from '@/lib/analysis/allowance/useReaderMissing';
import type { VoicePurpose } from '@/lib/analysis/voice/transcribe';
import { createVoiceEntry, type VoiceStatus } from '@/lib/analysis/voice/voiceEntry';
import { useLatest } from '@/lib/values/useLatest';
import { lightPressFeedback } from '@/platform/device/haptics';
import { microphone } from '@/platform/microphone/microphone';
import { useWhileFocused } from '../page/useWhileFocused';

export interface VoiceInput extends VoiceStatus {
  supported: boolean;
  toggle(): void;
  /** For a screen that hides its meter without losing the focus. */
  abandon(): void;
}

/** While it listens, the caller is drawn again for every level. */
export function useVoiceInput(purpose: VoicePurpose, onText: (text: string) => void): VoiceInput {
  const latestOnText = useLatest(onText);

  // So that the entry knows before it records.
  useReaderMissing('transcriber');

  const [entry] = useState(() => createVoiceEntry(purpose, (text) => latestOnText.current(text)));
  const { toggle, abandon, ...status } = useStore(entry);
  // A screen that is covered must not go on listening, any more than one that is closed.
  useWhileFocused(useCallback(() => abandon, [abandon]));

  return {
    ...status,
    abandon,
    supported: microphone.canRecord(),
    toggle() {
      lightPressFeedback();
      toggle();
    },
  };
}
