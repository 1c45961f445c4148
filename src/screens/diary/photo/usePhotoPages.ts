import { useState } from 'react';
import { useMeal, useMeals } from '@/lib/diary/queries/hooks';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import { type Direction, useSlideIn } from '@/ui/motion/useSlideIn';

/** The photographed meals of the opened meal's day, newest first, turned like pages. */
export function usePhotoPages(openedId: string) {
  const opened = useMeal(openedId).data;
  const pages = (useMeals(opened?.localDate ?? '').data ?? []).filter(mealHasPhoto);
  const openedAt = pages.findIndex((meal) => meal.id === openedId);

  // Kept by the meal, so that a photo that a sync adds or removes does not change what is being looked at.
  const [turnedTo, setTurnedTo] = useState(openedId);
  const turnedAt = pages.findIndex((meal) => meal.id === turnedTo);
  const index = turnedAt >= 0 ? turnedAt : Math.max(0, openedAt);
  const slide = useSlideIn(index);

  function turn(direction: Direction) {
    const next = pages[index + direction];
    if (!next) return;
    slide.arriveFrom(direction);
    setTurnedTo(next.id);
  }

  return { meal: pages[index] ?? opened, index, count: pages.length, turn, slideStyle: slide.style };
}
