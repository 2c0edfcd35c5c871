/**
 * Sends each of a person's files once: a second press is about the same picture, and what is made of it can be found again
 * by the name that the service gave it.
 */
export const uploadOnce = <Stored>(upload: (userId: string, uri: string) => Promise<Stored>) => {
  const stored = new Map<string, Stored>();
  return async (userId: string, uri: string) => {
    const key = `${userId} ${uri}`;
    const file = stored.get(key) ?? (await upload(userId, uri));
    stored.set(key, file);
    return file;
  };
};
