import { formOf } from './http/form';
import { DroppedConnection } from './http/server';

export type LoggedRequest = {
  name: string;
  method: string;
  path: string;
  headers: Record<string, string>;
  query: Record<string, string>;
  body: unknown;
  /** `undefined` until the request is answered, and if its connection was dropped. */
  status?: number;
};

export type LoggedEvent = { service: string; name: string; payload: unknown };

/** What a test has planned for a request. `status` and `body` replace the service's answer, the other fields only disturb it. */
export type PlannedAnswer = {
  times?: number;
  /** How many milliseconds to wait first. */
  delay?: number;
  status?: number;
  body?: unknown;
  /** Drops the connection before the request reaches the service. */
  isDropped?: boolean;
  /** Drops the connection after the service has done what it was asked to. */
  isAnswerLost?: boolean;
};

/** The log keeps only the latest requests, as a sandbox may run for days. */
const MAX_REQUESTS = 5000;

/** The log of requests and analytics events, and what tests have planned for the next requests. */
export const createTraffic = () => ({
  requests: [] as LoggedRequest[],
  events: [] as LoggedEvent[],
  planned: new Map<string, PlannedAnswer[]>(),
  /** Every so many writes, an answer is lost after the service has done its work. 0: never. */
  losses: { every: 0, writes: 0 },
  /** How many milliseconds all answers are delayed, after the service has done its work. */
  lateness: 0,
  /** The sandbox was reset in the meantime: waiting requests belong to the old state. */
  isOver: false,
});

type Traffic = ReturnType<typeof createTraffic>;

const describeForm = async (request: Request) =>
  Object.entries(await formOf(request)).map(([name, value]) => [
    name,
    typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size },
  ]);

const describeBody = async (request: Request) => {
  const type = request.headers.get('content-type') ?? '';
  if (!request.body) return undefined;
  try {
    if (type.startsWith('multipart/')) return Object.fromEntries(await describeForm(request));
    const text = await request.text();
    return type.includes('json') && text ? JSON.parse(text) : text;
  } catch {
    return 'unreadable';
  }
};

const takePlanned = (planned: Traffic['planned'], name: string) => {
  const [next, ...later] = planned.get(name) ?? [];
  if (!next) return undefined;
  const left = (next.times ?? 1) - 1;
  planned.set(name, left > 0 ? [{ ...next, times: left }, ...later] : later);
  return next;
};

const losesAnswer = ({ losses }: Traffic, { method }: Request) => {
  if (losses.every === 0 || method === 'GET') return false;
  losses.writes += 1;
  return losses.writes % losses.every === 0;
};

/** Breaks off after the headers. If a browser didn't get even those, it would send the request again by itself. */
const cutAnswer = () => {
  const pull = async (body: ReadableStreamDefaultController) => {
    await wait(20);
    body.error(new DroppedConnection());
  };
  return new Response(new ReadableStream({ pull }));
};

const wait = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** Logs a request and answers it as planned, or else as the service does. */
export const logAndAnswer = async (
  traffic: Traffic,
  name: string,
  request: Request,
  url: URL,
  answer: () => Response | Promise<Response>,
) => {
  const entry: LoggedRequest = {
    name,
    method: request.method,
    path: url.pathname,
    headers: Object.fromEntries(request.headers),
    query: Object.fromEntries(url.searchParams),
    body: await describeBody(request.clone()),
  };
  traffic.requests.push(entry);
  if (traffic.requests.length > MAX_REQUESTS) traffic.requests.shift();

  const planned = takePlanned(traffic.planned, name);
  if (planned?.delay) await wait(planned.delay);
  if (traffic.isOver) throw new DroppedConnection();
  if (planned?.isDropped) return cutAnswer();
  const isReplaced = planned?.status !== undefined || planned?.body !== undefined;
  const response = isReplaced ? Response.json(planned.body ?? null, { status: planned.status ?? 200 }) : await answer();
  if (traffic.lateness > 0) await wait(traffic.lateness);
  if (planned?.isAnswerLost || losesAnswer(traffic, request)) return cutAnswer();
  entry.status = response.status;
  return response;
};
