/** Closing the sheet without sharing is no failure. */
export type ShareResult = 'shared' | 'dismissed';

export type SharedText = { message: string; title?: string };

/** `name` is a plain file name with its extension. */
export type SharedFile = { uri: string; name: string; mimeType: string; title?: string; message?: string };
