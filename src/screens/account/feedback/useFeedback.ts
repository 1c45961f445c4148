/*
 * Holds a feedback message while it is written, with at most one image, and sends it. Picking and
 * sending share one attempt, so they share the busy state and the error text too. Once sent turns
 * true, nothing here sets it back.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { sendFeedback } from '@/lib/account/feedback';
import { labelPhotoData as feedbackImageData } from '@/lib/barcode/label/labelPhoto';
import { build } from '@/platform/app/build';
import { pickPhotos } from '@/platform/photos/library';
import { appShell } from '@/shell/install/appShell';
import { releasedAt } from '@/shell/updates/releasedAt';
import { useAttempt } from '@/ui/controls/useAttempt';

/** High, because a screenshot is mostly small text. */
const PICK_QUALITY = 0.9;

export function useFeedback() {
  const t = useT();
  const { busy, error, run } = useAttempt<'pick' | 'send'>();
  const [draft, setDraft] = useState('');
  const [image, setImage] = useState<string | null>(null);
  const [sent, setSent] = useState(false);

  function pickImage() {
    async function attach() {
      // Takes the first photo. If there is none, the image chosen before stays.
      const [photo] = await pickPhotos({ quality: PICK_QUALITY });
      if (photo) setImage(await feedbackImageData(photo.uri, photo.width, photo.height));
    }
    void run('pick', attach, () => t.couldNotAddPhoto);
  }

  function send() {
    async function deliver() {
      // Tells which platform, shell and release the message came from, gathered when it is sent.
      const app = { platform: build.platform, shell: appShell(), version: releasedAt() };
      await sendFeedback({ text: draft.trim(), image, app });
      // Skipped if sending throws; the draft and image are still there for another try.
      setSent(true);
    }
    void run('send', deliver, () => t.feedbackFailed);
  }

  return { draft, image, busy, error, sent, setDraft, pickImage, removeImage: () => setImage(null), send };
}
