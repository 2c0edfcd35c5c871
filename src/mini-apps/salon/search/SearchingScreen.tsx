import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { MapPin } from '@/platform/map/MapPin';
import { MapView } from '@/platform/map/MapView';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';
import { RADIUS, searchDeal } from '../api/salonSeeker';
import { findService } from '../catalogue';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { aboutService, tellSalonEvent } from '../salonEvents';

/** Time to breathe, before the service is asked. */
const PAUSE = 3600;
const SPAN = 0.02;

/** Breathes with the person who waits. */
const BREATH: LoopPath = (progress) => {
  const wave = (1 - Math.cos(progress * 2 * Math.PI)) / 2;
  return { scale: 0.9 + 0.2 * wave, opacity: 0.15 - 0.08 * wave };
};

const ignore = () => {};

/** Finds one deal, and gives way to it. Nothing can be done here but wait, or leave. */
export const SearchingScreen = ({ route, navigation }: NativeStackScreenProps<SalonParams, 'salon-searching'>) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { serviceId, duration, maxPrice, location, excludedIds } = route.params;
  const service = findService(serviceId);
  const name = service ? i18n.t(service.nameKey) : '';
  /** The search that has led to a deal: whoever comes back from there goes on to the page before. */
  const answered = useRef<object>(undefined);

  const search = useEffectEvent(async (isWanted: () => boolean) => {
    tellSalonEvent('searching_view', {
      price: maxPrice,
      average_price_in_area: maxPrice,
      ...aboutService(serviceId, duration),
    });
    await new Promise((done) => setTimeout(done, PAUSE));
    if (!isWanted()) return;
    const wish = { service: serviceId, duration, location, maxPrice, excludedIds };
    const deal = await searchDeal(wish).catch(reportError);
    if (!isWanted()) return;
    if (deal) {
      answered.current = route.params;
      navigation.navigate('salon-deal-found', { ...route.params, deal });
      return;
    }
    const message = i18n.t('salon.labels.no_deals_found');
    showAlert(message, message, [{ text: i18n.t('buttons.ok'), onPress: () => navigation.goBack() }]);
  });
  useEffect(() => {
    let isWanted = true;
    search(() => isWanted && navigation.isFocused()).catch(reportError);
    return () => {
      isWanted = false;
    };
  }, [route.params]);

  const leaveAnswered = useCallback(() => {
    if (answered.current === route.params && navigation.canGoBack()) navigation.goBack();
  }, [navigation, route.params]);
  useFocusEffect(leaveAnswered);

  return (
    <SalonPage name="salon_searching" about={{ service_id: serviceId, service_name: name }} hasHeader={false}>
      <View role="heading" style={styles.title}>
        <Text text={i18n.t('salon.searching_title_top')} size="xxl" weight="semibold" textAlign="center" />
        <Text text={i18n.t('salon.searching_title_bottom')} size="xxl" weight="semibold" textAlign="center" />
      </View>
      <View style={styles.map}>
        <MapView
          initialRegion={{ ...location, latitudeDelta: SPAN, longitudeDelta: SPAN }}
          onRegionChangeComplete={ignore}
        >
          <MapPin {...location} anchor={{ x: 0.5, y: 0.5 }}>
            <View style={styles.place}>
              <LoopingView path={BREATH} duration={4000} isMoving style={styles.breath}>
                <View style={styles.disc} />
              </LoopingView>
              <View style={styles.dot} />
            </View>
          </MapPin>
        </MapView>
        <View role="status" style={[styles.card, { bottom: bottom + 24 }]}>
          <Text
            text={i18n.t('salon.searching_text', {
              service: name,
              duration: duration ? i18n.t('salon.labels.in_minutes', { duration }) : '',
              radius: RADIUS,
            })}
            weight="medium"
            textAlign="center"
          />
        </View>
      </View>
    </SalonPage>
  );
};

const { fillBrand, fillLight } = LightTheme.colors;
const DISC = 180;

const styles = StyleSheet.create({
  title: { paddingVertical: 20 },
  map: { flex: 1 },
  place: { width: DISC, height: DISC, alignItems: 'center', justifyContent: 'center' },
  breath: { position: 'absolute' },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: fillBrand },
  dot: { width: 20, height: 20, borderWidth: 4, borderRadius: 10, borderColor: fillLight, backgroundColor: fillBrand },
  card: {
    position: 'absolute',
    left: 20,
    right: 20,
    padding: 18,
    borderRadius: 16,
    backgroundColor: fillLight,
    ...softShadow(16),
  },
});
