import { useT } from '@/i18n/useT';
import { Banner } from './Banner';

interface RetryBannerProps {
  message: string;
  onRetry: () => void;
}

/** Says that something could not be loaded, and offers another try. */
export function RetryBanner({ message, onRetry }: RetryBannerProps) {
  const t = useT();
  return (
    <Banner tone="danger" action={{ label: t.retry, onPress: onRetry }}>
      {message}
    </Banner>
  );
}
