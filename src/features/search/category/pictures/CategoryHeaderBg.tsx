import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

const TOOTH = 'M0-22c8-9 30-9 28 14-1 17-7 38-14 38-8 0-4-19-14-19S-6 30-14 30c-7 0-13-21-14-38-2-23 20-23 28-14z';
const CROSS = 'M-9-30H9v21h21V9H9v21H-9V9h-21V-9h21z';
const HEART = 'M0 28C-18 14-32 2-32-12c0-16 22-22 32-6 10-16 32-10 32 6C32 2 18 14 0 28z';
const DROP = 'M0-32C10-16 22-4 22 10a22 22 0 0 1-44 0C-22-4-10-16 0-32z';
const PILL = 'M-34 0a15 15 0 0 1 15-15h38a15 15 0 0 1 0 30h-38A15 15 0 0 1-34 0zM0-15v30';
const FLOWER = 'M0 0c-14-30 14-30 0 0 30-14 30 14 0 0 14 30-14 30 0 0-30 14-30-14 0 0z';

/** The colour at the top, and the shape that is drawn on it. */
const LOOKS = new Map([
  ['health-checkup', { color: '#BFE9CD', shape: HEART }],
  ['dental-clinics', { color: '#B4E3F9', shape: TOOTH }],
  ['prescription', { color: '#FFE0AE', shape: PILL }],
  ['surgeries', { color: '#BDD5FB', shape: CROSS }],
  ['beauty', { color: '#DCCBFD', shape: FLOWER }],
  ['medical-aesthetics', { color: '#FBCBDD', shape: DROP }],
]);

/** The background at the top of a category's page. Only the shop's large categories have one. */
export const CategoryHeaderBg = ({ slug = '' }: { slug?: string }) => {
  const gradient = useId();
  const look = LOOKS.get(slug);
  if (!look) return null;
  return (
    <View pointerEvents="none" style={styles.layer}>
      <Svg width="100%" height="100%" viewBox="0 0 390 220" preserveAspectRatio="xMidYMin slice" aria-hidden>
        <SvgGradient id={gradient} from={look.color} to={colors.fillPrimary} />
        <Rect width="390" height="220" fill={`url(#${gradient})`} />
        <G fill="#fff" opacity="0.34">
          <Circle cx="36" cy="26" r="70" opacity="0.6" />
          <Circle cx="330" cy="150" r="90" opacity="0.5" />
          <Path d={look.shape} transform="translate(232 44) rotate(-14) scale(1.1)" />
          <Path d={look.shape} transform="translate(122 92) rotate(12) scale(0.6)" />
          <Path d={look.shape} transform="translate(352 112) rotate(18) scale(0.8)" />
        </G>
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, height: moderateScale(220) },
});
