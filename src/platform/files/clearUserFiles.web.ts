import { revokeAllBlobUris } from './blobUris';

/** Nothing that was lent outlives a browser's page. */
export const clearTempFiles = () => {};

/** Leaves no picture, recording or report that could still be opened. */
export const clearUserFiles = async (): Promise<void> => revokeAllBlobUris();
