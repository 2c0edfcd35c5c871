import { LINE_WEB_LINK_HOST } from '@/base/config';

/** Whether an address on the surgery page belongs to the phone or to the messenger. */
export const isForOtherApp = (address: string) => {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return ['line:', 'tel:'].includes(protocol) || `.${hostname}`.endsWith(`.${LINE_WEB_LINK_HOST}`);
};
