import { oneSignal } from '@/platform/onesignal/oneSignal';
import { createViewCounter, incrementListViewCount } from './createViewCounter';
import { runSafely } from './runSafely';

const incrementCartViewCount = createViewCounter('onesignal_cart_count', 'cart_view_count');
const incrementInternalChatCount = createViewCounter('onesignal_internal_chat_count', 'qx_open_internal_chat');

const COUNTERS = new Map([
  ['home', incrementListViewCount],
  ['search_result', incrementListViewCount],
  ['category', incrementListViewCount],
  ['cart', incrementCartViewCount],
  ['chat', incrementInternalChatCount],
]);

/** In-app messages are shown by what their triggers hold. */
export const addOneSignalTrigger = (key: string, value: string) => runSafely(() => oneSignal.addTrigger(key, value));

/** Tells the push service on which page the person is. The last page told stays until the next. */
export const trackPage = (page: string) => {
  if (!page) return;
  addOneSignalTrigger('page', page);
  COUNTERS.get(page)?.();
};
