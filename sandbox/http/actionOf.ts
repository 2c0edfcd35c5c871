/** The field `action` of a request's query or body. Some services have one URL for all endpoints, and tell them apart by it. */
export const actionOf = async (request: Request, url: URL): Promise<string | undefined> => {
  const asked = url.searchParams.get('action');
  if (asked || !request.headers.get('content-type')?.includes('json')) return asked ?? undefined;
  const body: { action?: unknown } | null = await request
    .clone()
    .json()
    .catch(() => null);
  return typeof body?.action === 'string' ? body.action : undefined;
};
