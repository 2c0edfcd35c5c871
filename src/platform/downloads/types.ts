/** `name` is a plain file name with its extension. */
export type Download = { name: string; mimeType: string; content: string | Uint8Array<ArrayBuffer> };
