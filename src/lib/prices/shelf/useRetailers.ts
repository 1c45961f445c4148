import { useShelf } from './useShelf';

const NONE: Record<string, string> = {};

/** The chains' names by their ids; none until the shelf has loaded. */
export function useRetailers(): Record<string, string> {
  return useShelf().data?.catalog.retailers ?? NONE;
}
