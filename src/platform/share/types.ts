/** Closing the sheet without sharing is no failure. */
export type ShareResult = 'shared' | 'dismissed';

export type SharedText = { message: string; title?: string };

/** The name is a plain file name, with its ending. */
export type SharedFile = { uri: string; name: string; mimeType: string; title?: string; message?: string };
