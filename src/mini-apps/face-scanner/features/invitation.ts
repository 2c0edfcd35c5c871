import { APP_LINK } from '@/base/config';

/** A message to share, with a link to the app. */
export const invitation = (en: string, th: string, id: string) => ({
  en: `${en}\nDownload the Tavoro app today: ${APP_LINK}`,
  th: `${th}\nดาวน์โหลดแอป Tavoro ได้เลยวันนี้: ${APP_LINK}`,
  id: `${id}\nUnduh aplikasi Tavoro hari ini: ${APP_LINK}`,
});
