import { createContext, use } from 'react';

export type ToastKind = 'normal' | 'success' | 'danger' | 'add_to_cart';

export type ToastOptions = { type?: ToastKind };

export type Toasts = {
  /** Gives the toast's id; an empty text when there is nowhere to show it. */
  show: (message: string, options?: ToastOptions) => string;
  hide: (id: string) => void;
  hideAll: () => void;
};

export const ToastContext = createContext<Toasts>({ show: () => '', hide: () => {}, hideAll: () => {} });

export const useToast = () => use(ToastContext);
