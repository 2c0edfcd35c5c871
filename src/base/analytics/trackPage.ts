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

/** OneSignal's triggers decide which in-app messages are shown. */
export const addOneSignalTrigger = (key: string, value: string) => runSafely(() => oneSignal.addTrigger(key, value));

/** Tells OneSignal which page the user is on. The trigger keeps its value until the next page is tracked. */
export const trackPage = (page: string) => {
  if (!page) return;
  addOneSignalTrigger('page', page);
  COUNTERS.get(page)?.();
};
