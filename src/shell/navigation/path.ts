import type { Href } from 'expo-router';

export type Path = `/${string}`;

/** The shell's tables may name a path that has no route file, which the router's own type would refuse. */
export function hrefOf(path: Path): Href {
  return path as Href;
}
