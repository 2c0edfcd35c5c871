/*
 * Stores the scanner's pictures and serves them at addresses with an end time. The name from
 * `storeJpeg` is what items keep; `addressOfPicture` makes a URL from it, and the route checks the
 * time before it returns the file.
 */
import { route } from '../../http/router';
import type { World } from '../../world/world';
import { serveStoredFile, storeFile } from '../storedFiles';

export const storeJpeg = (world: World, content: Buffer) =>
  storeFile(world, new File([new Uint8Array(content)], 'face.jpg', { type: 'image/jpeg' }));

/** The URL expires after a while, like those of the real storage. */
export const addressOfPicture = (world: World, request: Request, name: string) => {
  const end = world.clock.now().getTime() / 1000 + world.tools.faceScanner.addressMinutes * 60;
  return `${new URL(request.url).origin}/scanner-files/${name}?Expires=${Math.floor(end)}`;
};

/** The stored picture of such a URL, or with this name. */
export const pictureAt = async (world: World, address: string) => {
  // Takes "abc" from both `/scanner-files/abc?Expires=9` and plain `abc`, and ignores the end
  // time.
  const stored = world.storedFiles.get(address.split('?')[0]?.split('/').at(-1) ?? '');
  return stored && Buffer.from(await stored.arrayBuffer());
};

const EXPIRED = '<?xml version="1.0" encoding="UTF-8"?><Error><Code>ExpiredToken</Code></Error>';

export const scannerFileRoutes = [
  route('GET', '/scanner-files/:name', ({ world, params, url }) => {
    // An address without `Expires` counts as 0 and is therefore expired.
    if (Number(url.searchParams.get('Expires')) * 1000 <= world.clock.now().getTime())
      return new Response(EXPIRED, { status: 403, headers: { 'content-type': 'application/xml' } });
    return serveStoredFile(world, params.name);
  }),
];
