import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { MapCircle } from '@/platform/map/MapCircle';
import { MapPin } from '@/platform/map/MapPin';
import { MapView } from '@/platform/map/MapView';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';
import type { Position } from '@/platform/position/types';
import { RADIUS_KM } from '../api/salonSeeker';
import { CurrentLocationDot } from '../CurrentLocationDot';

const SPAN = 0.02;

/** Grows and shrinks at the pace of the breath that the page's title asks for. */
const BREATH: LoopPath = (progress) => {
  const wave = (1 - Math.cos(progress * 2 * Math.PI)) / 2;
  return { scale: 0.9 + 0.2 * wave, opacity: 0.15 - 0.1 * wave };
};

/** Shows the user's position and the radius of the search. */
export const SearchMap = ({ latitude, longitude }: Position) => (
  <MapView initialRegion={{ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN }}>
    <MapCircle
      latitude={latitude}
      longitude={longitude}
      radius={RADIUS_KM * 1000}
      color="rgba(51, 139, 255, 0.4)"
      fill="rgba(51, 139, 255, 0.06)"
    />
    <MapPin latitude={latitude} longitude={longitude} anchor={{ x: 0.5, y: 0.5 }} isMoving>
      <View style={styles.place}>
        <LoopingView path={BREATH} duration={4000} isMoving style={styles.breath}>
          <View style={styles.disc} />
        </LoopingView>
        <CurrentLocationDot />
      </View>
    </MapPin>
  </MapView>
);

const DISC = moderateScale(180);
/** On a phone, the map cuts off anything outside the pin's own view. This leaves room for the disc at its largest. */
const ROOM = DISC * 1.1;

const styles = StyleSheet.create({
  place: { width: ROOM, height: ROOM, alignItems: 'center', justifyContent: 'center' },
  breath: { position: 'absolute' },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: colors.fillBrand },
});
