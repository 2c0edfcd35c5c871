import { APP_LINK } from '@/base/config';

export const STORE_PAGE = APP_LINK ? APP_LINK.android : '';

/** Whoever gets such words learns what the scanner does, and where to find the app. */
export const invitation = (en: string, th: string, id: string) => ({
  en: `${en}\nDownload the Tavoro app today: ${STORE_PAGE}`,
  th: `${th}\nดาวน์โหลดแอป Tavoro ได้เลยวันนี้: ${STORE_PAGE}`,
  id: `${id}\nUnduh aplikasi Tavoro hari ini: ${STORE_PAGE}`,
});
