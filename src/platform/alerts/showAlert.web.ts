import type { AlertButton } from './AlertContent';
import { show } from './shownAlert';

export type { AlertButton } from './AlertContent';

export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false }: { cancelable?: boolean } = {},
) => show({ title, message, buttons, cancelable });
