import { ActivityIndicator, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { colors } from './theme';

type Props = {
  size?: 'small' | 'large';
  color?: ColorValue;
  text?: string;
  style?: StyleProp<ViewStyle>;
};

export const Loader = ({ size = 'small', color = colors.fillBrand, text, style }: Props) => (
  <View style={[styles.row, style]}>
    <ActivityIndicator size={size} color={color} />
    {text ? <Text text={text} /> : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});
