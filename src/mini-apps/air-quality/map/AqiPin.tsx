import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { MapPin } from '@/platform/map/MapPin';
import { bandTextShadow } from '../bandTextShadow';

type Props = {
  latitude: number;
  longitude: number;
  /** The AQI, or "?" if it is unknown. */
  text: string;
  color: string;
  /** A larger pin, for the user's own place. */
  isOwn?: boolean;
  label?: string;
  onPress?: () => void;
};

const MIDDLE = { x: 0.5, y: 0.5 };

export const AqiPin = ({ latitude, longitude, text, color, isOwn = false, label, onPress }: Props) => (
  <MapPin
    latitude={latitude}
    longitude={longitude}
    anchor={MIDDLE}
    zIndex={isOwn ? 1000 : 0}
    label={label}
    version={`${text} ${color}`}
    onPress={onPress}
  >
    <View style={[styles.pin, isOwn && styles.own, { backgroundColor: color }]}>
      <Text text={text} size={isOwn ? 'base' : 'xs'} weight="bold" style={isOwn ? styles.ownText : styles.text} />
    </View>
  </MapPin>
);

const OWN_SIZE = moderateScale(44);

const styles = StyleSheet.create({
  pin: { ...disc(moderateScale(36)), borderWidth: 2.5, borderColor: colors.fillLight },
  own: { width: OWN_SIZE, height: OWN_SIZE, borderWidth: 3, borderRadius: OWN_SIZE / 2 },
  text: { color: '#000', textShadowColor: 'rgba(255, 255, 255, 0.5)', textShadowRadius: 2 },
  ownText: { color: colors.textLight, ...bandTextShadow },
});
