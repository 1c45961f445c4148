/*
 * Loads one person's report for a period and stacks its parts under a link back to the list. The
 * loaded report is handed down to the head, access and usage parts, while the photos take just the
 * id and run their own query, so the period does not reach them. The access actions are created
 * here, not in the access part, so that their error can stand above the report.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { usePerson } from '@/lib/admin/people/queries';
import type { PeriodRange } from '@/lib/admin/periods';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { ErrorNote } from '../../kit/ErrorNote';
import { Loaded } from '../../kit/Loaded';
import { PersonAccess } from './PersonAccess';
import { PersonHead } from './PersonHead';
import { PersonPhotos } from './PersonPhotos';
import { PersonUsage } from './PersonUsage';
import { useAccessActions } from './useAccessActions';

interface PersonViewProps {
  id: string;
  period: PeriodRange;
  onBack: () => void;
}

export function PersonView({ id, period, onBack }: PersonViewProps) {
  const t = useT();
  const { data, error } = usePerson(id, period);
  // A deletion leaves the view the same way as the back link does.
  const access = useAccessActions(id, onBack);

  // A failed load takes the place of the report, but the back link stays. An action's error leaves
  // the report in view and is held back here while the e-mail is being edited.
  return (
    <View style={styles.view}>
      <Touchable role="link" aria-label={t.admAllPeople} hitSlop={10} onPress={onBack} style={styles.back}>
        <Icon name="chevron-back" size={16} color={colors.olive} />
        <Text style={styles.backLabel}>{t.admAllPeople}</Text>
      </Touchable>
      {error ? (
        <ErrorNote error={error} />
      ) : (
        <Loaded reply={data} height={320}>
          {(report) => (
            <View style={styles.report}>
              {access.editingEmail ? null : <ErrorNote error={access.error} />}
              <PersonHead report={report} />
              <PersonAccess person={report.person} access={access} />
              <PersonUsage report={report} />
              <PersonPhotos userId={id} />
            </View>
          )}
        </Loaded>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: space.sm },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: space.xxs },
  backLabel: { ...sans(15, 'bold'), color: colors.olive },
  report: { gap: space.lg },
});
