import type { ShareJson, ShareText } from './share.port';

/** A browser reads the address some time after the click, and doesn't say when. */
const DOWNLOAD_GRACE_MS = 60_000;

export const shareText: ShareText = async (text) => {
  // Most desktop browsers have no share sheet.
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return 'copied';
  }
  await navigator.share({ text });
  return 'shared';
};

export const shareJson: ShareJson = async (fileName, json) => {
  const file = new File([json], fileName, { type: 'application/json' });
  if (!(await offerInSheet(file))) download(file);
};

/** A sheet may still refuse: for the type of the file, or because the tap that asked for it is too long ago. */
async function offerInSheet(file: File): Promise<boolean> {
  const files = [file];
  if (!navigator.canShare?.({ files })) return false;
  try {
    await navigator.share({ files });
    return true;
  } catch (failure) {
    const dismissed = failure instanceof DOMException && failure.name === 'AbortError';
    return dismissed;
  }
}

function download(file: File): void {
  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, download: file.name }).click();
  setTimeout(() => URL.revokeObjectURL(href), DOWNLOAD_GRACE_MS);
}
