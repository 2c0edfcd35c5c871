/** The name is a plain file name, with its ending. */
export type Download = { name: string; mimeType: string; content: string | Uint8Array<ArrayBuffer> };
