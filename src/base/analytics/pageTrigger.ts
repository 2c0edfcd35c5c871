import { oneSignal } from '@/platform/onesignal/oneSignal';
import { quietly } from './quietly';
import { incrementListViewCount, viewCounter } from './viewCounter';

const incrementCartViewCount = viewCounter('onesignal_cart_count', 'cart_view_count');
const incrementInternalChatCount = viewCounter('onesignal_internal_chat_count', 'qx_open_internal_chat');

const COUNTERS = new Map([
  ['home', incrementListViewCount],
  ['search_result', incrementListViewCount],
  ['category', incrementListViewCount],
  ['cart', incrementCartViewCount],
  ['chat', incrementInternalChatCount],
]);

/** In-app messages are shown by what their triggers hold. */
export const setTrigger = (key: string, value: string) => quietly(() => oneSignal.addTrigger(key, value));

/** Tells the push service on which page the person is. The last page told stays until the next. */
export const enterPage = (page: string) => {
  if (!page) return;
  setTrigger('page', page);
  COUNTERS.get(page)?.();
};
