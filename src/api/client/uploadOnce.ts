/**
 * Wraps an upload so that each file of a user is sent only once. A second press reuses the first result, so that a record that
 * was already made with the file can be found by the file's name.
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
