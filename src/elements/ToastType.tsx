import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { ToastAddToCart } from './ToastAddToCart';
import { LightTheme } from './theme';
import type { ToastKind, ToastOptions } from './useToast';

const { fillSuccess, fillError, glassDark } = LightTheme.colors;

const BACKGROUNDS: Record<ToastKind, string | undefined> = {
  normal: glassDark,
  success: fillSuccess,
  danger: fillError,
  add_to_cart: undefined,
};

type Props = ToastOptions & { message: string };

export const ToastType = ({ message, type = 'normal' }: Props) =>
  type === 'add_to_cart' ? (
    <ToastAddToCart />
  ) : (
    <View style={[styles.box, { backgroundColor: BACKGROUNDS[type] }]}>
      <Text text={message} variant="light" size="lg" textAlign="center" lineHeight="none" />
    </View>
  );

const styles = StyleSheet.create({
  box: {
    width: '80%',
    alignItems: 'center',
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    marginBottom: 16,
  },
});
