import { createContext, use } from 'react';

export type ToastKind = 'normal' | 'success' | 'danger' | 'add_to_cart';

export type ToastOptions = { type?: ToastKind };

export type Toasts = {
  /** Returns the toast's id, or an empty text if there is no `ToastProvider`. */
  show: (message: string, options?: ToastOptions) => string;
  hide: (id: string) => void;
  hideAll: () => void;
};

export const ToastContext = createContext<Toasts>({ show: () => '', hide: () => {}, hideAll: () => {} });

export const useToast = () => use(ToastContext);
