import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { PageWindow } from '@/elements/windows/PageWindow';
import { showAlert } from '@/platform/alerts/showAlert';
import { MapView } from '@/platform/map/MapView';
import type { Position } from '@/platform/position/types';
import { copyText } from '@/platform/share/copyText';
import type { SalonDeal } from '../api/normalizeDeal';
import { CATEGORIES, type SalonCategory } from '../catalogue';
import { SalonFooter } from '../choose/SalonFooter';
import { SalonPin } from './SalonPin';

const SPAN = 0.006;

type Props = {
  visible: boolean;
  deal: SalonDeal;
  coordinates: Position;
  serviceName: string;
  trackStep: (step: string) => void;
  onClose: () => void;
};

/** Shows the salon on a map, with its address and a link to directions. */
export const DealMapModal = ({ visible, deal, coordinates, serviceName, trackStep, onClose }: Props) => {
  const { t } = useI18n('salon');
  const { run } = useOneAtATime();
  const visit = useVisit();
  const { address, categories } = deal;
  const known = categories.filter((id): id is SalonCategory => id in CATEGORIES);
  const offers = known.map((category) => t(`categories.${category}`)).join(' · ');

  const copy = () =>
    run(async () => {
      await copyText(address);
      trackStep('maps_modal_address_copied_to_clipboard');
      visit.runWhenInFront(() => showAlert(t('deal_found.address_copied'), t('deal_found.address_copied_message')));
    });
  const openDirections = () => {
    openExternalLink(
      `https://www.google.com/maps/dir/?api=1&destination=${coordinates.latitude},${coordinates.longitude}`,
    );
    trackStep('maps_modal_get_directions_button_clicked');
  };

  return (
    <PageWindow visible={visible} title={deal.name} subtitle={offers || serviceName} onClose={onClose}>
      <View style={styles.map}>
        <MapView showsUserLocation initialRegion={{ ...coordinates, latitudeDelta: SPAN, longitudeDelta: SPAN }}>
          <SalonPin {...deal} coordinates={coordinates} />
        </MapView>
        {address !== '' && (
          <Pressable role="button" style={({ pressed }) => [styles.address, pressed && styles.pressed]} onPress={copy}>
            <Text text={address} textAlign="center" />
          </Pressable>
        )}
      </View>
      <SalonFooter text={t('deal_found.get_directions')} onPress={openDirections} />
    </PageWindow>
  );
};

const styles = StyleSheet.create({
  map: { flex: 1 },
  address: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 16,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(12),
  },
  pressed: { opacity: 0.6 },
});
