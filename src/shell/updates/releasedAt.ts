import { build } from '@/platform/app/build';

/** When the running build was made, if it says so. */
export function releasedAt(): string | null {
  const { releaseDate } = build;
  return releaseDate && !Number.isNaN(Date.parse(releaseDate)) ? releaseDate : null;
}
