import { useEffect, useState } from 'react';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import { fullPhotoFile, fullPhotoUri, immediateThumb, type PhotoMeal, resolveMealThumb } from './addresses';

type MaybeMeal = PhotoMeal | null | undefined;

/**
 * What `find` answers for the meal, and undefined until it has. It is asked again when the meal's photo changes, and
 * never shown for another meal.
 */
function useFoundAddress(
  meal: MaybeMeal,
  find: (meal: PhotoMeal) => Promise<string | null>,
): string | null | undefined {
  const { id, photoLocalUri = '', photoRemotePath = null } = meal ?? {};
  const [found, setFound] = useState<{ mealId: string; address: string | null }>();
  const hasPhoto = mealHasPhoto(meal);

  useEffect(() => {
    if (!id || !hasPhoto) return;
    let isCurrent = true;
    void find({ id, photoLocalUri, photoRemotePath })
      .catch(() => null)
      .then((address) => isCurrent && setFound({ mealId: id, address }));
    return () => {
      isCurrent = false;
    };
  }, [id, hasPhoto, photoLocalUri, photoRemotePath, find]);

  // Known without a change of state, so a meal without a photo is not drawn twice.
  if (meal !== undefined && !hasPhoto) return null;
  return found && found.mealId === id ? found.address : undefined;
}

function findFullPhoto(meal: PhotoMeal): Promise<string | null> {
  return meal.photoRemotePath ? fullPhotoUri(meal) : fullPhotoFile(meal.id);
}

export function useMealThumb(meal: MaybeMeal): string | null {
  const resolved = useFoundAddress(meal, resolveMealThumb);
  return (meal && immediateThumb(meal)) ?? resolved ?? null;
}

/** The full photo, and the thumbnail until that is there. */
export function useMealPhoto(meal: MaybeMeal): string | null {
  const thumb = useMealThumb(meal);
  return useFoundAddress(meal, findFullPhoto) ?? thumb;
}

/** The best picture that loads: the full photo, else the thumbnail. The image reports a failed one to `onError`. */
export function useViewedPhoto(meal: MaybeMeal) {
  const [failed, setFailed] = useState<readonly (string | null)[]>([]);
  const thumb = useMealThumb(meal);
  const full = useFoundAddress(meal, fullPhotoUri);
  const address = [full, thumb].find((candidate) => candidate && !failed.includes(candidate)) ?? null;
  return { address, loading: full === undefined, onError: () => setFailed([...failed, address]) };
}
