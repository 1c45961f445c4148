import { useEffect } from 'react';
import { queryClient } from '../queryClient';
import { pullOnReturn } from '../refresh/pullOnReturn';
import { useReturnsToApp } from '../refresh/useReturnsToApp';

/** The work that depends on who is signed in, or on the app coming back to the foreground. */
export function useBackgroundWork(booted: boolean, canUseDiary: boolean): void {
  const returns = useReturnsToApp();
  const inDiary = booted && canUseDiary;

  useEffect(() => {
    if (booted && returns > 0) pullOnReturn(queryClient).catch((failure) => console.warn('pull on return', failure));
  }, [booted, returns]);

  useEffect(() => {
    if (!inDiary) return;
    // It brings the meal reader and the catalog with it, which the sign-in screen must not wait for.
    const started = import('./diaryWork')
      .then(({ startDiaryWork }) => startDiaryWork())
      .catch((failure) => console.warn('background work not started', failure));
    return () => void started.then((stop) => stop?.());
  }, [inDiary]);
}
