import type { ReactNode } from 'react';
import { ActivityIndicator, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { LightTheme } from './theme';
import type { TextVariant } from './variantColor';

type Props = {
  size?: 'small' | 'large';
  color?: ColorValue;
  text?: string;
  textVariant?: TextVariant;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export const Loader = ({
  size = 'small',
  color = LightTheme.colors.fillBrand,
  text,
  textVariant,
  children,
  style,
}: Props) => (
  <View style={[styles.row, style]}>
    <ActivityIndicator size={size} color={color} />
    {text ? <Text text={text} variant={textVariant} /> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});
