import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { colors } from '../theme';
import { ToastAddToCart } from './ToastAddToCart';
import { ToastFrame } from './ToastFrame';
import type { ToastOptions } from './useToast';

export type Toast = ToastOptions & { id: string; message: string; isOpen: boolean };

type Props = { toasts: Toast[]; hide: (id: string) => void; remove: (id: string) => void };

export const ToastArea = ({ toasts, hide, remove }: Props) => (
  <View pointerEvents="none" style={styles.area}>
    {toasts.map(({ id, message, isOpen, type = 'normal' }) => (
      <ToastFrame key={id} text={message} isOpen={isOpen} onTimeout={() => hide(id)} onGone={() => remove(id)}>
        {type === 'add_to_cart' ? (
          <ToastAddToCart />
        ) : (
          <View style={[styles.box, { backgroundColor: BACKGROUNDS[type] }]}>
            <Text text={message} variant="light" size="lg" textAlign="center" />
          </View>
        )}
      </ToastFrame>
    ))}
  </View>
);

const BACKGROUNDS = { normal: colors.fillDark, success: colors.fillSuccess, danger: colors.fillError };

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 10, justifyContent: 'center', alignItems: 'center' },
  box: {
    width: '80%',
    alignItems: 'center',
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    marginBottom: 16,
  },
});
