import { randomUUID } from 'node:crypto';
import { extname } from 'node:path';
import { file, notFound } from '../http/responses';
import { route } from '../http/router';
import type { World } from '../world/world';

/** Pictures and recordings that the tools' services were given, by their stored names. */
export const createStoredFiles = () => new Map<string, File>();

/** Gives back the name under which a service finds the file again. */
export const storeFile = ({ storedFiles }: World, given: File) => {
  const name = `${randomUUID()}${extname(given.name)}`;
  storedFiles.set(name, given);
  return name;
};

/** Where the app reads a stored file: on the origin that the request came to. */
export const addressOfFile = (request: Request, name: string) =>
  `${new URL(request.url).origin}/stored-files/${encodeURIComponent(name)}`;

export const serveStoredFile = async ({ storedFiles }: World, name: string) => {
  const stored = storedFiles.get(name);
  return stored ? file(new Uint8Array(await stored.arrayBuffer()), stored.type) : notFound('file');
};

export const storedFileRoutes = [
  route('GET', '/stored-files/:name', ({ world, params }) => serveStoredFile(world, params.name)),
];
