const addresses = new Set<string>();

/** A browser's files: they have addresses while the app is open, or until they are taken back. */
export const lendContent = (content: Blob) => {
  const uri = URL.createObjectURL(content);
  addresses.add(uri);
  return uri;
};

export const readContent = async (uri: string) => (await fetch(uri)).blob();

export const takeBack = (uri: string) => {
  URL.revokeObjectURL(uri);
  addresses.delete(uri);
};

export const takeAllBack = () => {
  for (const uri of addresses) takeBack(uri);
};
