import type { ReactNode } from 'react';
import { useVisitState } from '../visit/useVisitState';
import { type Toast, ToastArea } from './ToastArea';
import { ToastContext, type ToastOptions } from './useToast';

let count = 0;

const newId = () => {
  count += 1;
  return `toast-${count}`;
};

/** Short messages over the middle of the screen. */
export const ToastProvider = ({ children }: { children: ReactNode }) => {
  const [toasts, setToasts] = useVisitState<Toast[]>('toasts', []);

  const close = (matches: (toast: Toast) => boolean) =>
    setToasts((all) => all.map((toast) => (matches(toast) ? { ...toast, isOpen: false } : toast)));

  const show = (message: string, options: ToastOptions = {}) => {
    const id = newId();
    setToasts((all) => [...all, { ...options, id, message, isOpen: true }]);
    return id;
  };
  const hide = (id: string) => close((toast) => toast.id === id);
  const hideAll = () => close(() => true);
  const remove = (id: string) => setToasts((all) => all.filter((toast) => toast.id !== id));

  return (
    <ToastContext value={{ show, hide, hideAll }}>
      {children}
      {toasts.length > 0 && <ToastArea toasts={toasts} hide={hide} remove={remove} />}
    </ToastContext>
  );
};
