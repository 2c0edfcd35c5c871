import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '../../Button';
import { useVisitState } from '../../visit/useVisitState';
import { withWindowVisit } from '../../visit/withWindowVisit';
import { Modal } from '../../windows/Modal';
import { DateWheels } from './DateWheels';
import { TimeWheels } from './TimeWheels';
import { dayOf, toDate } from './wheelDays';

type Props = {
  visible: boolean;
  /** A day, or the time of a day. */
  mode?: 'date' | 'time';
  title?: string;
  /** The initial value at each opening. If it is out of range, the wheels start at the nearest valid day. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onClose: () => void;
};

const DatePicker = ({ visible, mode = 'date', title, date, minimumDate, maximumDate, onConfirm, onClose }: Props) => {
  const { i18n } = useI18n();
  const [turned, setTurned] = useVisitState('turned', () =>
    mode === 'date' ? toDate(dayOf(date), minimumDate, maximumDate) : date,
  );

  return (
    <Modal visible={visible} title={title} onRequestClose={onClose}>
      <View style={styles.content}>
        {mode === 'date' ? (
          <DateWheels date={turned} minimumDate={minimumDate} maximumDate={maximumDate} onChange={setTurned} />
        ) : (
          <TimeWheels date={turned} onChange={setTurned} />
        )}
        <View style={styles.buttons}>
          <Button
            text={i18n.t('buttons.cancel')}
            variant="secondary"
            size="lg"
            style={styles.button}
            onPress={onClose}
          />
          <Button
            text={i18n.t('buttons.confirm')}
            size="lg"
            style={styles.button}
            onPress={() => {
              onConfirm(turned);
              onClose();
            }}
          />
        </View>
      </View>
    </Modal>
  );
};

/** Wheels on a sheet. Nothing is chosen until it is confirmed. */
export const DatePickerModal = withWindowVisit(DatePicker);

const styles = StyleSheet.create({
  content: { paddingVertical: 16, gap: 16 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 16 },
  button: { flex: 1 },
});
