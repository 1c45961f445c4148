import { useQuery } from '@tanstack/react-query';
import { fetchAdminPhoto } from '@/lib/cloud/admin';
import { cookieMedia } from '@/platform/links/cookieMedia';

/** What an image view can show. The phone's sends no cookie, and after a restart the console has nothing else. */
export function useAdminPhoto(url: string): string | undefined {
  const { data } = useQuery({
    queryKey: ['admin-photo', url],
    queryFn: () => fetchAdminPhoto(url),
    enabled: !cookieMedia,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
  return cookieMedia ? url : data;
}
