export type LocalFile = {
  uri: string;
  name: string;
  mimeType: string;
  /** In bytes, as it was picked; missing where nobody said. */
  size?: number;
};
