import { revokeAllBlobUris } from './blobUris';

/** Does nothing: a browser's temporary files are gone when the page is closed. */
export const clearTempFiles = () => {};

/** Revokes the URIs of all the user's files, so that nobody can open them any more. */
export const clearUserFiles = async (): Promise<void> => revokeAllBlobUris();
