import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '@/i18n/useT';
import { formatLocalDateHeading } from '@/lib/time/format';
import { localDateOf } from '@/lib/time/localDate';
import { RefreshableScrollView } from '@/shell/refresh/RefreshableScrollView';
import { PageHeader } from '@/ui/page/PageHeader';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';

export default function TodayRoute() {
  const locale = useUiLocale();
  const pad = usePagePad(useSafeAreaInsets().top);
  return (
    <Screen>
      <RefreshableScrollView contentContainerStyle={pad}>
        <PageHeader title={formatLocalDateHeading(localDateOf(), locale)} />
      </RefreshableScrollView>
    </Screen>
  );
}
