import { notifyManager, type Query } from '@tanstack/react-query';
import { tools } from '@/base/tools';
import { clearPrevious } from '../keepPrevious';
import { queryClient } from '../queryClient';

/** Stores, not server data. By the first part of their query key. */
const STATE = new Set<unknown>(['auth_session', 'cart_session', 'device_session', 'geolocation', 'payments']);

/** Data that is the same for all users. */
const PUBLIC_PAGES = new Set<unknown>(['home', 'discover', 'categories', 'highlights', 'section_full_info']);

/**
 * The health tools' data is stored under its owner's id, and their services need no session. So it stays when a session expires,
 * for the page that waits for its owner.
 */
const TOOLS = Object.values(tools).map(({ queryKeyPrefix }) => queryKeyPrefix);

const isOfTool = ({ queryKey: [name] }: Query) => TOOLS.some((start) => String(name).startsWith(start));

/** A public page without data may have been refused because of the last user's session: it is loaded again. */
const isKept = ({ queryKey: [name], state }: Query) =>
  STATE.has(name) || (PUBLIC_PAGES.has(name) && state.data !== undefined);

/** Data on an open screen may stay there until the new answer comes, if the person is still the same. */
const isOpen = (query: Query) => query.state.data !== undefined && query.observers.length > 0;

const makeOld = (query: Query) => {
  // A request that is still running was sent before the sign-in.
  query.cancel({ revert: true, silent: true });
  query.invalidate();
};

/**
 * Removes the last user's data from the query cache. Open screens would still show removed data, so their query observers are
 * cleared, too. The screens then render again and load what the new user may see. With `isSamePerson`, when a guest signs in,
 * open screens keep their data and scroll position until the new answers come.
 */
export const clearUserQueries = ({ isSamePerson = false, isDataKept = false }) => {
  const cache = queryClient.getQueryCache();
  const isForgotten = (query: Query) => !isKept(query) && !(isDataKept && isOfTool(query));
  const forgotten = cache.getAll().filter(isForgotten);
  const readers = forgotten.flatMap(({ observers }) => observers);
  if (!isSamePerson) clearPrevious();
  notifyManager.batch(() => {
    for (const query of forgotten) {
      if (isSamePerson && isOpen(query) && !isOfTool(query)) makeOld(query);
      else cache.remove(query);
    }
    for (const reader of readers) {
      reader.setOptions({
        ...reader.options,
        enabled: false,
        placeholderData: isSamePerson ? reader.options.placeholderData : undefined,
        notifyOnChangeProps: 'all',
      });
    }
  });
};
