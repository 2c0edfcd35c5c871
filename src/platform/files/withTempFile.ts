import { reportError } from '../errorReports/reportError';
import { deleteFile } from './files';

/** What was begun with a file, an upload for instance, may still be reading it, in milliseconds. */
const DELETE_AFTER_MS = 60_000;

const remove = (uri: string) => {
  deleteFile(uri).catch(reportError);
};

/** Lends a file to a piece of work. Whatever comes of that, the file has gone afterwards. */
export const withTempFile = async <Result>(uri: string, use: (uri: string) => Promise<Result>) => {
  try {
    return await use(uri);
  } finally {
    remove(uri);
  }
};

/** For when somebody else reads it whom nobody can wait for. */
export const deleteSoon = (uri: string) => {
  setTimeout(() => remove(uri), DELETE_AFTER_MS);
};

/** Lends it to those who look at it: it goes soon after them. */
export const deleteOnAbort = (end: AbortSignal, uri: string) => {
  if (end.aborted) deleteSoon(uri);
  else end.addEventListener('abort', () => deleteSoon(uri));
};
