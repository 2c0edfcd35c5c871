import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/** Light bubbles in the corner of a coloured section. */
export const SectionPicture = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={style}>
    <Svg width={177} height={57} viewBox="0 0 177 57" aria-hidden>
      <Circle cx="150" cy="2" r="46" fill="#fff" opacity="0.14" />
      <Circle cx="92" cy="-8" r="34" fill="#fff" opacity="0.1" />
      <Path d="m52 28 2 5.500 5.500 2-5.500 2-2 5.500-2-5.500-5.500-2 5.500-2z" fill="#fff" opacity="0.5" />
    </Svg>
  </View>
);
