import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '../scaling';
import { colors } from '../theme';
import { SvgGradient } from './SvgGradient';

/** A sky behind the top of a page. */
export const ResultsSky = ({ height = moderateScale(90) }: { height?: number }) => {
  // Unique: a browser takes the first gradient with this id on the whole page, even from a hidden picture.
  const gradient = useId();
  return (
    <View pointerEvents="none" style={[styles.layer, { height }]}>
      <Svg width="100%" height="100%" viewBox="0 0 390 90" preserveAspectRatio="xMidYMin slice" aria-hidden>
        <SvgGradient id={gradient} from="#C4E1FF" to={colors.fillPrimary} />
        <Rect width="390" height="90" fill={`url(#${gradient})`} />
        <Circle cx="48" cy="8" r="46" fill="#fff" opacity="0.28" />
        <Circle cx="336" cy="52" r="58" fill="#fff" opacity="0.24" />
        <Path d="M214-6h14v18h18v14h-18v18h-14V26h-18V12h18z" fill="#fff" opacity="0.3" />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ layer: { position: 'absolute', top: 0, left: 0, right: 0 } });
