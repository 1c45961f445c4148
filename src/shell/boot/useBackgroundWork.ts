import { useEffect } from 'react';
import { preloadCatalogFoods } from '@/lib/catalog/load/catalog';
import { afterIdle } from '../afterIdle';
import { queryClient } from '../queryClient';
import { pullOnReturn } from '../refresh/pullOnReturn';
import { useReturnsToApp } from '../refresh/useReturnsToApp';

const PRELOAD_DELAY_MS = 1500;

/** The work that depends on who is signed in, or on the app coming back to the foreground. */
export function useBackgroundWork(booted: boolean, canUseDiary: boolean): void {
  const returns = useReturnsToApp();
  const inDiary = booted && canUseDiary;

  useEffect(() => {
    if (booted && returns > 0) pullOnReturn(queryClient).catch((failure) => console.warn('pull on return', failure));
  }, [booted, returns]);

  useEffect(() => {
    if (inDiary) return afterIdle(PRELOAD_DELAY_MS, preloadCatalogFoods);
  }, [inDiary]);
}
