/** What a request to a service with one address for everything wants: the field `action` of its query or its body. */
export const actionOf = async (request: Request, url: URL): Promise<string | undefined> => {
  const asked = url.searchParams.get('action');
  if (asked || !request.headers.get('content-type')?.includes('json')) return asked ?? undefined;
  const body: { action?: unknown } | null = await request
    .clone()
    .json()
    .catch(() => null);
  return typeof body?.action === 'string' ? body.action : undefined;
};
