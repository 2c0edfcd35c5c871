import { StyleSheet, View } from 'react-native';
import { ToastFrame } from './ToastFrame';
import { ToastType } from './ToastType';
import type { ToastOptions } from './useToast';

export type Toast = ToastOptions & { id: string; message: string; isOpen: boolean };

type Props = { toasts: Toast[]; hide: (id: string) => void; remove: (id: string) => void };

export const ToastArea = ({ toasts, hide, remove }: Props) => (
  <View pointerEvents="none" style={styles.area}>
    {toasts.map(({ id, message, isOpen, ...options }) => (
      <ToastFrame key={id} isOpen={isOpen} onTimeout={() => hide(id)} onGone={() => remove(id)}>
        <ToastType {...options} message={message} />
      </ToastFrame>
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 10, justifyContent: 'center', alignItems: 'center' },
});
