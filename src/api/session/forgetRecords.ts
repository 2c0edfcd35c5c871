import { notifyManager, type Query } from '@tanstack/react-query';
import { forgetPrevious } from '../keepPrevious';
import { queryClient } from '../queryClient';

/** Session stores and the phone's own state, by the first part of the key. */
const STATE = new Set<unknown>(['auth_session', 'cart_session', 'device_session', 'geolocation']);

/** Pages that are the same for everybody. */
const PUBLIC_PAGES = new Set<unknown>(['home', 'discover', 'categories', 'highlights', 'section_full_info']);

/** A page that has not come yet may have been refused to the last person: it is asked for anew. */
const isKept = ({ queryKey: [name], state }: Query) =>
  STATE.has(name) || (PUBLIC_PAGES.has(name) && state.data !== undefined);

/**
 * Takes the last person's records out of the query cache. Removing a query does not take its data off a screen that is
 * open, so each reader is emptied too. That draws its screen anew, which then says what it reads as whoever is there now.
 */
export const forgetRecords = () => {
  const cache = queryClient.getQueryCache();
  const forgotten = cache.getAll().filter((query) => !isKept(query));
  const readers = forgotten.flatMap(({ observers }) => observers);
  forgetPrevious();
  notifyManager.batch(() => {
    for (const query of forgotten) cache.remove(query);
    for (const reader of readers) {
      reader.setOptions({
        ...reader.options,
        enabled: false,
        placeholderData: undefined,
        notifyOnChangeProps: 'all',
      });
    }
  });
};
