import { Pressable, StyleSheet, View } from 'react-native';
import { DEVICE_HEIGHT } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { openOutside } from '@/contact/openOutside';
import { CurrentLocationMapMarker } from '@/device/map/CurrentLocationMapMarker';
import { Button } from '@/elements/Button';
import { Modal } from '@/elements/Modal';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { showAlert } from '@/platform/alerts/showAlert';
import { MapView } from '@/platform/map/MapView';
import { copyText } from '@/platform/share/copyText';
import type { SalonDeal } from '../api/readDeal';
import { CATEGORIES } from '../catalogue';
import '../texts';

const SPAN = 0.006;
const ignore = () => {};

type Props = {
  visible: boolean;
  deal: SalonDeal;
  serviceName: string;
  tell: (step: string) => void;
  onClose: () => void;
};

/** Where the salon is, and the way there. */
export const PlaceSheet = ({ visible, deal, serviceName, tell, onClose }: Props) => {
  const { i18n } = useI18n();
  const { coordinates, address, categories } = deal;
  const known = CATEGORIES.filter((category) => categories.includes(category));
  const offers = known.map((category) => i18n.t(`salon.categories.${category}`)).join(' · ');

  const copy = async () => {
    await copyText(address);
    tell('maps_modal_address_copied_to_clipboard');
    showAlert(i18n.t('salon.deal_found.address_copied'), i18n.t('salon.deal_found.address_copied_message'));
  };
  const showWay = () => {
    openOutside(`https://www.google.com/maps/dir/?api=1&destination=${coordinates.latitude},${coordinates.longitude}`);
    tell('maps_modal_get_directions_button_clicked');
  };

  return (
    <Modal visible={visible} title={deal.name} onRequestClose={onClose}>
      <View style={styles.content}>
        <Text text={offers || serviceName} variant="secondary" textAlign="center" />
        <View style={styles.map}>
          <MapView
            initialRegion={{ ...coordinates, latitudeDelta: SPAN, longitudeDelta: SPAN }}
            onRegionChangeComplete={ignore}
          >
            <CurrentLocationMapMarker {...coordinates} />
          </MapView>
        </View>
        {address !== '' && (
          <Pressable role="button" style={({ pressed }) => [styles.address, pressed && styles.pressed]} onPress={copy}>
            <Text text={address} textAlign="center" />
          </Pressable>
        )}
        <Button text={i18n.t('salon.deal_found.get_directions')} size="lg" onPress={showWay} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  map: { height: DEVICE_HEIGHT * 0.42, borderRadius: 12, overflow: 'hidden' },
  address: { padding: 14, borderRadius: 12, backgroundColor: LightTheme.colors.fillPrimary },
  pressed: { opacity: 0.6 },
});
