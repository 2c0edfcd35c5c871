import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { BusyDots } from '@/elements/BusyDots';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { RADIUS_KM } from '../api/salonSeeker';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { SearchMap } from './SearchMap';
import { useDealSearch } from './useDealSearch';

/** Searches for a deal, and is replaced by the deal's page. */
export const SearchingScreen = (props: NativeStackScreenProps<SalonParams, 'salon-searching'>) => {
  const { t } = useI18n('salon');
  const { bottom } = useSafeAreaInsets();
  const { service, duration, location } = props.route.params;
  const name = t(`services.${service.id}`);
  useDealSearch(props);

  return (
    <SalonPage name="salon_searching" about={{ service_id: service.id, service_name: name }} hasHeader={false}>
      <View role="heading" style={styles.title}>
        <Text text={t('searching_title_top')} size="xxl" weight="semibold" textAlign="center" />
        <Text text={t('searching_title_bottom')} size="xxl" weight="semibold" textAlign="center" />
      </View>
      <View style={styles.map}>
        <SearchMap {...location} />
        <View role="status" style={[styles.card, { bottom: bottom + 24 }]}>
          <BusyDots />
          <Text
            text={t('searching_text', {
              service: name,
              duration: duration ? t('labels.in_minutes', { duration }) : '',
              radius: RADIUS_KM,
            })}
            weight="medium"
            textAlign="center"
          />
        </View>
      </View>
    </SalonPage>
  );
};

const styles = StyleSheet.create({
  title: { paddingVertical: 20 },
  map: { flex: 1 },
  card: {
    position: 'absolute',
    left: 20,
    right: 20,
    gap: 12,
    padding: 18,
    borderRadius: 16,
    backgroundColor: colors.fillLight,
    ...softShadow(16),
  },
});
