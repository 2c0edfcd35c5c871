import { randomUUID } from 'node:crypto';
import { extname } from 'node:path';
import { file, notFound } from '../http/responses';
import { route } from '../http/router';
import type { World } from '../world/world';

/** Uploaded files of the health tools, by their stored names. */
export const createStoredFiles = () => new Map<string, File>();

/** Stores a file, and returns the name by which a service finds it again. */
export const storeFile = ({ storedFiles }: World, given: File) => {
  const name = `${randomUUID()}${extname(given.name)}`;
  storedFiles.set(name, given);
  return name;
};

/** The URL of a stored file. Its origin is that of the request, which the app can reach. */
export const addressOfFile = (request: Request, name: string) =>
  `${new URL(request.url).origin}/stored-files/${encodeURIComponent(name)}`;

export const serveStoredFile = async ({ storedFiles }: World, name: string) => {
  const stored = storedFiles.get(name);
  return stored ? file(new Uint8Array(await stored.arrayBuffer()), stored.type) : notFound('file');
};

export const storedFileRoutes = [
  route('GET', '/stored-files/:name', ({ world, params }) => serveStoredFile(world, params.name)),
];
