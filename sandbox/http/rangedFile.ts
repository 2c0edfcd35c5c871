/** The first and the last byte that a request wants; nothing where it wants all, or something that isn't there. */
const wantedBytes = (header: string | null, size: number) => {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return undefined;
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? { first, last } : undefined;
};

/** Sound or film: players read it piece by piece, and can't go back in a file that comes only whole. */
export const rangedFile = (request: Request, content: Uint8Array<ArrayBuffer>, contentType: string) => {
  const headers = { 'content-type': contentType, 'accept-ranges': 'bytes', 'cache-control': 'public, max-age=86400' };
  const wanted = wantedBytes(request.headers.get('range'), content.length);
  if (!wanted) return new Response(content, { headers: { ...headers, 'content-length': String(content.length) } });
  const { first, last } = wanted;
  return new Response(content.subarray(first, last + 1), {
    status: 206,
    headers: {
      ...headers,
      'content-length': String(last + 1 - first),
      'content-range': `bytes ${first}-${last}/${content.length}`,
    },
  });
};
