import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { moderateScale } from '@/elements/scaling';

/** A piece of a map in the upper left corner of a card, behind its title. */
export const MapCorner = () => {
  const { backgroundColor, locationNearestBackground } = useProductThemeVariant();
  return (
    <Svg
      width={moderateScale(64)}
      height={moderateScale(41)}
      viewBox="0 0 64 41"
      pointerEvents="none"
      aria-hidden
      style={[styles.corner]}
    >
      <Path d="M0 12A12 12 0 0 1 12 0h52C60 17 43 19 32 25S15 40 0 41z" fill={locationNearestBackground} />
      <Path d="M0 27 46 0M17 0l14 27M0 16l12 24" stroke={backgroundColor} strokeWidth="2" />
    </Svg>
  );
};

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, left: 0 } });
