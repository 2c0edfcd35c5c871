import type { World } from '../world/world';

type Names<Path extends string> = Path extends `${infer Segment}/${infer Rest}`
  ? Names<Segment> | Names<Rest>
  : Path extends `:${infer Name}` | `*${infer Name}`
    ? Name
    : never;

export type Call<Name extends string = string> = {
  request: Request;
  url: URL;
  /** The named segments of the path, decoded. */
  params: Record<Name, string>;
  world: World;
};

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type Route = {
  /** The route's name in the log and in planned answers. */
  name: string;
  method: Method;
  path: string;
  /** Set if a service has one URL for all endpoints: the value of the request's `action` field. */
  action?: string;
  answer: (call: Call) => Response | Promise<Response>;
};

/**
 * Creates a route. In its path, ":name" stands for one segment, and a final "*name" for all that follow:
 * `route('GET', '/tiles/:z/:x/:y', ({ params }) => ...)`.
 */
export const route = <Path extends string>(
  method: Method,
  path: Path,
  answer: (call: Call<Names<Path>>) => Response | Promise<Response>,
  name = `${method} ${path}`,
): Route => ({ name, method, path, answer });

const segmentsOf = (path: string) => path.split('/').slice(1);

/** Sorts fixed segments before named ones, and those before a rest: /locations/nearest wins over /locations/:id. */
const rank = (path: string) =>
  segmentsOf(path)
    .map((segment) => (segment.startsWith(':') ? '1' : segment.startsWith('*') ? '2' : '0'))
    .join('');

const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

const match = (pattern: string[], segments: string[]) => {
  const params: Record<string, string> = {};
  for (const [index, part] of pattern.entries()) {
    const segment = segments[index];
    if (segment === undefined) return undefined;
    if (part.startsWith('*')) {
      params[part.slice(1)] = segments.slice(index).map(decode).join('/');
      return params;
    }
    if (part.startsWith(':')) params[part.slice(1)] = decode(segment);
    else if (part !== segment) return undefined;
  }
  return pattern.length === segments.length ? params : undefined;
};

export const createRouter = (routes: Route[]) => {
  const patterns = routes
    .map((entry) => ({ entry, pattern: segmentsOf(entry.path), rank: rank(entry.path) }))
    .sort((a, b) => (a.rank < b.rank ? -1 : a.rank > b.rank ? 1 : 0));
  const ownFolders = new Set(patterns.filter(({ pattern }) => pattern.length > 1).map(({ pattern }) => pattern[0]));

  return {
    find: (asked: string, path: string, action?: string) => {
      const method = asked === 'HEAD' ? 'GET' : asked;
      const segments = segmentsOf(path);
      for (const { entry, pattern } of patterns) {
        const isAsked = entry.method === method && (entry.action === undefined || entry.action === action);
        const params = isAsked ? match(pattern, segments) : undefined;
        if (params) return { route: entry, params };
      }
      return undefined;
    },
    /** Whether a path belongs to the services (/api/..., /sandbox/...) or to the app. */
    owns: (path: string) => ownFolders.has(segmentsOf(path)[0] ?? ''),
  };
};
