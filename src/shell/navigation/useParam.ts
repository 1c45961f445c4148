import { useLocalSearchParams } from 'expo-router';

/** A parameter of the screen's route: the first when it is given several times, and empty when it is missing. */
export function useParam(name: string): string {
  const value = useLocalSearchParams()[name];
  return (Array.isArray(value) ? value[0] : value) ?? '';
}
