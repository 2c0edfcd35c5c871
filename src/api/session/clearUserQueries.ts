import { notifyManager, type Query } from '@tanstack/react-query';
import { tools } from '@/base/tools';
import { clearPrevious } from '../keepPrevious';
import { queryClient } from '../queryClient';

/** Session stores and the phone's own state, by the first part of the key. */
const STATE = new Set<unknown>(['auth_session', 'cart_session', 'device_session', 'geolocation', 'payments']);

/** Pages that are the same for everybody. */
const PUBLIC_PAGES = new Set<unknown>(['home', 'discover', 'categories', 'highlights', 'section_full_info']);

/**
 * The health tools' services know nothing of sessions, and their records are kept under the id of whom they belong to:
 * an ended session doesn't take them off a page that waits for its owner. Nor may it make them pay twice.
 */
const TOOLS = Object.values(tools).map(({ records }) => records);

const isOfTool = ({ queryKey: [name] }: Query) => TOOLS.some((start) => String(name).startsWith(start));

/** A page that has not come yet may have been refused to the last person: it is asked for anew. */
const isKept = ({ queryKey: [name], state }: Query) =>
  STATE.has(name) || (PUBLIC_PAGES.has(name) && state.data !== undefined);

/** What is on an open page may stay there until the answer to the same question comes anew. */
const isOpen = (query: Query) => query.state.data !== undefined && query.observers.length > 0;

const makeOld = (query: Query) => {
  // An answer on its way was asked for by nobody in particular.
  query.cancel({ revert: true, silent: true });
  query.invalidate();
};

/**
 * Takes the last person's records out of the query cache. Removing a query does not take its data off a screen that is
 * open, so each reader is emptied too. That draws its screen anew, which then says what it reads as whoever is there now.
 * With `isSamePerson`, a guest who signs in, open screens ask again but keep what they show, and so their place.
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
