/** The fields of a multipart form. (React Native's types for `FormData` don't allow to read one.) */
export const formOf = async (request: Request): Promise<Record<string, string | File>> => {
  const form: unknown = await request.clone().formData();
  return Object.fromEntries(form as Iterable<[string, string | File]>);
};
