import { createHmac, randomUUID } from 'node:crypto';
import { route } from '../../http/router';
import type { World } from '../../world/world';
import { serveStoredFile } from '../storedFiles';

const SECRET = randomUUID();

const signatureOf = (name: string, expires: number) =>
  createHmac('sha256', SECRET).update(`${name} ${expires}`).digest('hex');

/** A URL of the photo that expires after a while. */
export const signedAddress = (request: Request, { tools, clock }: World, name: string) => {
  const expires = Math.floor(clock.now().getTime() / 1000) + tools.periodTracker.photoLife;
  const query = `Expires=${expires}&Signature=${signatureOf(name, expires)}`;
  return `${new URL(request.url).origin}/period-photos/${encodeURIComponent(name)}?${query}`;
};

export const photoRoutes = [
  route('GET', '/period-photos/:name', ({ world, url, params }) => {
    const expires = Number(url.searchParams.get('Expires'));
    const isSigned = url.searchParams.get('Signature') === signatureOf(params.name, expires);
    if (!isSigned || expires * 1000 < world.clock.now().getTime()) return new Response('Expired', { status: 403 });
    return serveStoredFile(world, params.name);
  }),
];
