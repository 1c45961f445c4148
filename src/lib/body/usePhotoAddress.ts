import { useEffect, useState } from 'react';
import { photoStore } from '@/platform/photos/store/photoStore';

/** What an image view can show of a stored photo; null until that is known, and when the photo is gone. */
export function usePhotoAddress(uri: string): string | null {
  const [found, setFound] = useState<{ uri: string; address: string } | null>(null);

  useEffect(() => {
    photoStore.address(uri).then(
      (address) => setFound({ uri, address }),
      (error) => console.warn('photo not read', error),
    );
  }, [uri]);

  return found?.uri === uri ? found.address : photoStore.addressAtHand(uri);
}
