const addresses = new Set<string>();

/** Creates a `blob:` URI for a file. It is valid until it is revoked or the page is closed. */
export const createBlobUri = (content: Blob) => {
  const uri = URL.createObjectURL(content);
  addresses.add(uri);
  return uri;
};

export const readBlob = async (uri: string) => (await fetch(uri)).blob();

export const revokeBlobUri = (uri: string) => {
  URL.revokeObjectURL(uri);
  addresses.delete(uri);
};

export const revokeAllBlobUris = () => {
  for (const uri of addresses) revokeBlobUri(uri);
};
