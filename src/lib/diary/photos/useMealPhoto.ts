import { useEffect, useState } from 'react';
import { fullPhotoFile, fullPhotoUri, immediateThumb, type PhotoMeal, resolveMealThumb } from './addresses';

type MaybeMeal = PhotoMeal | null | undefined;

/** What `find` answers for the meal. It is asked again when the meal's photo changes, and never shown for another meal. */
function useFoundAddress(meal: MaybeMeal, find: (meal: PhotoMeal) => Promise<string | null>): string | null {
  const { id, photoLocalUri = '', photoRemotePath = null } = meal ?? {};
  const [found, setFound] = useState<{ mealId: string; address: string | null }>();

  useEffect(() => {
    if (!id) return;
    let isCurrent = true;
    void find({ id, photoLocalUri, photoRemotePath })
      .catch(() => null)
      .then((address) => isCurrent && setFound({ mealId: id, address }));
    return () => {
      isCurrent = false;
    };
  }, [id, photoLocalUri, photoRemotePath, find]);

  return found && found.mealId === id ? found.address : null;
}

function findFullPhoto(meal: PhotoMeal): Promise<string | null> {
  return meal.photoRemotePath ? fullPhotoUri(meal) : fullPhotoFile(meal.id);
}

export function useMealThumb(meal: MaybeMeal): string | null {
  const resolved = useFoundAddress(meal, resolveMealThumb);
  return (meal && immediateThumb(meal)) ?? resolved;
}

/** The full photo, and the thumbnail until that is there. */
export function useMealPhoto(meal: MaybeMeal): string | null {
  const thumb = useMealThumb(meal);
  return useFoundAddress(meal, findFullPhoto) ?? thumb;
}
