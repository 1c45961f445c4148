import type { ReactNode } from 'react';
import { useT } from '@/i18n/useT';
import { isUnavailable, type OrUnavailable } from '@/lib/admin/unavailable';
import { Banner } from '@/ui/notices/Banner';
import { Skeleton } from '@/ui/notices/Skeleton';

interface LoadedProps<Reply> {
  reply: OrUnavailable<Reply> | undefined;
  /** Of the block that stands in for the first reply. */
  height?: number;
  children: (reply: Reply) => ReactNode;
}

/** Draws a reply once there is one that holds something. */
export function Loaded<Reply>({ reply, height = 240, children }: LoadedProps<Reply>) {
  const t = useT();
  if (reply === undefined) return <Skeleton height={height} />;
  return isUnavailable(reply) ? <Banner>{t.admUnavailable}</Banner> : children(reply);
}
