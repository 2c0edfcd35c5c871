import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Modal } from '@/elements/windows/Modal';
import type { SalonDeal } from '../api/normalizeDeal';
import { cardModalProps } from './cardModalProps';
import { hoursOfWeek } from './openingHours';

const WINDOW = cardModalProps('85%', 340);

export const DealHoursModal = ({
  visible,
  deal,
  onClose,
}: {
  visible: boolean;
  deal: SalonDeal;
  onClose: () => void;
}) => {
  const { i18n, t } = useI18n('salon');
  const today = useToday();
  return (
    <Modal {...WINDOW} visible={visible} title={deal.name} onRequestClose={onClose}>
      <View style={styles.content}>
        <Text text={t('deal_found.opening_hours')} variant="secondary" />
        <ScrollView style={styles.week}>
          {hoursOfWeek(deal, today, i18n).map(({ day, hours, isToday, isClosed }) => (
            <View key={day} style={[styles.row, isToday && styles.today]}>
              <Text text={day} weight={isToday ? 'bold' : 'medium'} />
              <Text
                text={hours}
                weight={isToday ? 'semibold' : 'regular'}
                variant={isClosed ? 'secondary' : 'primary'}
              />
            </View>
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  week: { maxHeight: moderateScale(300) },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 9, borderRadius: 8 },
  today: { backgroundColor: colors.fillSecondary },
});
