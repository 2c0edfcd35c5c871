import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToastFrame } from './ToastFrame';
import { ToastType } from './ToastType';
import { LightTheme } from './theme';
import { ToastContext, type ToastOptions } from './useToast';

type Toast = ToastOptions & { id: string; message: string; isOpen: boolean };

let count = 0;

/** Short messages over the middle of the screen. */
export const ToastProvider = ({ children }: { children: ReactNode }) => {
  const [toasts, setToasts] = useState<Toast[]>([]);

  const close = (isMeant: (toast: Toast) => boolean) =>
    setToasts((all) => all.map((toast) => (isMeant(toast) ? { ...toast, isOpen: false } : toast)));

  const show = (message: string, options: ToastOptions = {}) => {
    const id = `toast-${++count}`;
    setToasts((all) => [...all, { ...options, id, message, isOpen: true }]);
    return id;
  };
  const hide = (id: string) => close((toast) => toast.id === id);
  const hideAll = () => close(() => true);
  const remove = (id: string) => setToasts((all) => all.filter((toast) => toast.id !== id));

  return (
    <ToastContext value={{ show, hide, hideAll }}>
      {children}
      {toasts.length > 0 && (
        <View pointerEvents="none" style={styles.area}>
          {toasts.map(({ id, message, isOpen, ...options }) => (
            <ToastFrame key={id} isOpen={isOpen} onTimeout={() => hide(id)} onGone={() => remove(id)}>
              <ToastType {...options} theme={LightTheme} message={message} />
            </ToastFrame>
          ))}
        </View>
      )}
    </ToastContext>
  );
};

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 10, justifyContent: 'center', alignItems: 'center' },
});
