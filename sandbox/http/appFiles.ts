import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { AppFileServer } from './server';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const COMPRESSIBLE = /\.(css|html|js|json|map|otf|svg|ttf|txt|wasm)$/;

/** File names with a hash of the content. */
const HASHED = /[-.][0-9a-f]{20,}\./;

const compress = {
  br: async (content: Uint8Array) =>
    new Uint8Array(await promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } })),
  gzip: async (content: Uint8Array) => new Uint8Array(await promisify(gzip)(content)),
};

const decodePath = (url: string) => {
  try {
    return decodeURIComponent(new URL(url, 'http://app').pathname);
  } catch {
    return '/';
  }
};

/** Serves the exported browser app. Any path that is no file gets the app's page. */
export const appFiles = (folder: string): AppFileServer => {
  const compressed = new Map<string, Promise<Uint8Array>>();

  const read = async (path: string) => {
    const name = normalize(join(folder, path));
    if (!name.startsWith(normalize(folder) + sep)) return undefined;
    try {
      return new Uint8Array(await readFile(name));
    } catch {
      return undefined;
    }
  };

  const find = async (path: string) => {
    const found = await read(path);
    if (found) return { name: path, content: found };
    const page = extname(path) ? undefined : await read('/index.html');
    return page && { name: '/index.html', content: page };
  };

  const encode = (encoding: 'br' | 'gzip', tag: string, content: Uint8Array) => {
    const key = `${encoding} ${tag}`;
    const known = compressed.get(key) ?? compress[encoding](content);
    compressed.set(key, known);
    return known;
  };

  return {
    serve: async (request, response) => {
      if (request.method !== 'GET' && request.method !== 'HEAD') {
        response.writeHead(405).end();
        return;
      }
      const file = await find(decodePath(request.url ?? '/'));
      if (!file) {
        response.writeHead(404, { 'content-type': 'text/plain' }).end('Not found');
        return;
      }
      const tag = `"${createHash('sha1').update(file.content).digest('base64url')}"`;
      response.setHeader('etag', tag);
      response.setHeader('vary', 'accept-encoding');
      response.setHeader('cache-control', HASHED.test(file.name) ? 'public, max-age=31536000, immutable' : 'no-cache');
      // The app shows HTML texts in a frame without an origin. This lets them use its font.
      if (file.name.endsWith('.ttf')) response.setHeader('access-control-allow-origin', '*');
      if (request.headers['if-none-match'] === tag) {
        response.writeHead(304).end();
        return;
      }
      const accepted = String(request.headers['accept-encoding'] ?? '');
      const encoding = !COMPRESSIBLE.test(file.name)
        ? undefined
        : accepted.includes('br')
          ? 'br'
          : accepted.includes('gzip')
            ? 'gzip'
            : undefined;
      const content = encoding ? await encode(encoding, tag, file.content) : file.content;
      if (encoding) response.setHeader('content-encoding', encoding);
      response.writeHead(200, {
        'content-type': CONTENT_TYPES[extname(file.name)] ?? 'application/octet-stream',
        'content-length': content.length,
      });
      response.end(request.method === 'HEAD' ? undefined : content);
    },
  };
};
