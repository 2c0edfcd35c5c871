const addresses = new Set<string>();

/** A browser's files: they have addresses while the app is open, or until they are taken back. */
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
