import { LINE_WEB_LINK_HOST } from '@/base/config';

/** Whether a link on the surgery page opens the phone app or the messenger. */
export const isForOtherApp = (address: string) => {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return ['line:', 'tel:'].includes(protocol) || `.${hostname}`.endsWith(`.${LINE_WEB_LINK_HOST}`);
};
