import { notifyManager, type Query, type QueryObserver } from '@tanstack/react-query';
import { forgetPrevious } from '../keepPrevious';
import { queryClient } from '../queryClient';

/** Session stores and the phone's own state, by the first part of the key. */
const STATE = new Set<unknown>(['auth_session', 'cart_session', 'device_session', 'geolocation', 'sign_in']);

/** Pages that are the same for everybody. */
const PUBLIC_PAGES = new Set<unknown>(['home', 'discover', 'categories', 'highlights', 'section_full_info']);

/** A page that has not come yet may have been refused to the last person: it is asked for anew. */
const isKept = ({ queryKey: [name], state }: Query) =>
  STATE.has(name) || (PUBLIC_PAGES.has(name) && state.data !== undefined);

/** Empties what a screen reads, and answers with what lets it read on. */
const pause = (reader: QueryObserver) => {
  const { options } = reader;
  reader.setOptions({ ...options, enabled: false, placeholderData: undefined });
  const paused = reader.options;
  return () => {
    // A screen that has been drawn since has said itself what it reads now.
    if (reader.options === paused && reader.hasListeners()) reader.setOptions(options);
  };
};

/**
 * Takes the last person's records out of the query cache. Screens that stay open lose theirs at once, which removing a
 * query does not do by itself, and ask again as whoever is there now.
 */
export const forgetRecords = () => {
  const cache = queryClient.getQueryCache();
  const forgotten = cache.getAll().filter((query) => !isKept(query));
  const readers = forgotten.flatMap(({ observers }) => observers);
  forgetPrevious();
  const resumes = notifyManager.batch(() => {
    for (const query of forgotten) cache.remove(query);
    return readers.map(pause);
  });
  setTimeout(() => {
    for (const resume of resumes) resume();
  });
};
