import { reportError } from '../errorReports/reportError';
import { deleteFile } from './files';

/** An upload or another app may still be reading the file. */
const DELETE_AFTER_MS = 60_000;

const remove = (uri: string) => {
  deleteFile(uri).catch(reportError);
};

/** Calls `use` with a file and deletes the file afterwards, also if that fails. */
export const withTempFile = async <Result>(uri: string, use: (uri: string) => Promise<Result>) => {
  try {
    return await use(uri);
  } finally {
    remove(uri);
  }
};

/** Deletes a file after a while, as its reader, such as another app, can't be awaited. */
export const deleteSoon = (uri: string) => {
  setTimeout(() => remove(uri), DELETE_AFTER_MS);
};

/** Deletes a file soon after `end` aborts. With a visit's signal: once the user has left the page that shows the file. */
export const deleteOnAbort = (end: AbortSignal, uri: string) => {
  if (end.aborted) deleteSoon(uri);
  else end.addEventListener('abort', () => deleteSoon(uri));
};
