/*
 * Shows a message and a button that goes back; the caller supplies the message, so one page serves
 * for different things that are missing.
 */
import { useT } from '@/i18n/useT';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Button } from '@/ui/controls/Button';
import { FormPage } from '@/ui/page/FormPage';
import { Muted } from '@/ui/text/Muted';

interface MissingPageProps {
  message: string;
}

export function MissingPage({ message }: MissingPageProps) {
  const t = useT();
  const goBack = useGoBack();
  return (
    <FormPage>
      <Muted>{message}</Muted>
      <Button label={t.ideaBack} variant="secondary" onPress={goBack} />
    </FormPage>
  );
}
