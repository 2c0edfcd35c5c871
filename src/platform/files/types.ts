export type LocalFile = {
  uri: string;
  name: string;
  mimeType: string;
  /** In bytes, if known. */
  size?: number;
};
