import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Switch } from '@/elements/inputs/Switch';
import { Text } from '@/elements/Text';
import type { ReminderKind } from './useReminders';

type Props = { kind: ReminderKind; isOn: boolean; isLocked: boolean; onChange: (isOn: boolean) => void };

export const ReminderRow = ({ kind, isOn, isLocked, onChange }: Props) => {
  const { t } = useI18n('period_tracker');
  const name = t(`settings.${kind}_reminders`);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text text={name} weight="semibold" />
        <Text text={t(`settings.${kind}_reminders_description`)} size="sm" variant="secondary" />
      </View>
      <Switch name={name} value={isOn} disabled={isLocked} onChange={onChange} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
});
