import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import type { Drink } from '../api/waterReminderApiClient';
import { Ruvo } from '../Ruvo';
import { SheetDialog } from '../WaterSheet';

type Props = { pendingLog: Drink; isLogging: boolean; onConfirm: () => void; onCancel: () => void };

export const ConfirmDialog = ({ pendingLog, isLogging, onConfirm, onCancel }: Props) => {
  const { i18n, t } = useI18n('drink_water_reminder');
  const { amountMl, cupName } = pendingLog;
  const title = t('log_modal.confirm_title');
  return (
    <SheetDialog name={title} width="85%">
      <View style={styles.content}>
        <Ruvo fill={3} holds="glass" size={moderateScale(120)} />
        <Heading text={title} size="lg" textAlign="center" />
        <Text textAlign="center">
          <Text text={`${amountMl} ${t('log_modal.unit_ml')}`} size="xxl" weight="bold" variant="brand" />
          {cupName && <Text text={` (${cupName})`} size="sm" variant="secondary" />}
        </Text>
        <View style={styles.buttons}>
          <Button
            text={i18n.t('buttons.cancel')}
            variant="light_gray"
            size="lg"
            disabled={isLogging}
            style={styles.button}
            onPress={onCancel}
          />
          <Button
            text={t('log_modal.confirm_add')}
            size="lg"
            loading={isLogging}
            disabled={isLogging}
            style={styles.button}
            onPress={onConfirm}
          />
        </View>
      </View>
    </SheetDialog>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 20 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 4 },
  button: { flex: 1 },
});
