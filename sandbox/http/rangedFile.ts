/**
 * The first and last byte that a request asks for. `undefined` if it asks for the whole file, or for a part that doesn't exist.
 */
const wantedBytes = (header: string | null, size: number) => {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return undefined;
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? { first, last } : undefined;
};

/** Serves sound or video. Players load it in parts, and can't seek in a file that they only get as a whole. */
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
