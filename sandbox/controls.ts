/*
 * Reads and changes the running `world` over HTTP. Existing records are updated through `change`,
 * which merges the request's JSON into them, while other routes set, add or clear a single part.
 * Live events take a path of their own and aren't kept in `world`: every connected page has a
 * `send` function in `openPages`, a POST to `/sandbox/live/:event` calls them all, and
 * `eventsForPage` passes the events on to its page in order.
 */
import { eventStream, notFound, ok, type ServerSentEvent } from './http/responses';
import { type Call, route } from './http/router';
import type { LoggedEvent, PlannedAnswer } from './traffic';
import { resetWorld } from './world/world';

/**
 * The endpoints below /sandbox/, by which tests and developers control the sandbox. `journeys/support/sandbox.ts` has typed
 * functions for them.
 */

const openPages = new Set<(event: ServerSentEvent) => void>();

/**
 * One generator runs per connected page. `send` can be called at any moment, even while an earlier
 * event is still being delivered, so events wait in a queue. Nothing in here runs before the
 * stream is first read, and only then does the page count as open.
 */
const eventsForPage = async function* (signal: AbortSignal): AsyncGenerator<ServerSentEvent> {
  const waiting: ServerSentEvent[] = [];
  let wake = () => {};
  const send = (event: ServerSentEvent) => {
    waiting.push(event);
    wake();
  };
  // Wakes a sleeping loop so that it notices the abort. Otherwise it would wait for the next event
  // and its page would stay in `openPages` until then.
  signal.addEventListener('abort', () => wake());
  // Comes before the `open` event, so whatever is sent once the page has seen `open` reaches it.
  openPages.add(send);
  try {
    yield { event: 'open', data: {} };
    while (!signal.aborted) {
      const next = waiting.shift();
      // No event can slip in between finding the queue empty and setting `wake`, as nothing is
      // awaited in between. Calling an old `wake` again does no harm, because its promise is
      // already resolved.
      if (next) yield next;
      else await new Promise<void>((woken) => (wake = woken));
    }
  } finally {
    // Also runs if the reader ends the generator at a `yield`.
    openPages.delete(send);
  }
};

/** Replaces fields of an existing record with those in the request. */
const change = async <Record extends object>(record: Record | undefined, { request }: Call<string>) => {
  if (!record) return notFound('record');
  // The merge is shallow: a nested object in the request replaces the old one completely. The
  // record itself stays the same object, so code that holds it sees the change.
  return ok(Object.assign(record, await request.json()));
};

export const controlRoutes = [
  route('POST', '/sandbox/reset', ({ world }) => {
    // Pages connected to `/sandbox/live` stay registered, since `openPages` isn't part of `world`.
    resetWorld(world);
    return ok();
  }),

  route('GET', '/sandbox/requests', ({ world, url }) => {
    const name = url.searchParams.get('name');
    return Response.json(world.traffic.requests.filter((request) => !name || request.name === name));
  }),

  route('POST', '/sandbox/events', async ({ world, request }) => {
    const calls: LoggedEvent[] = await request.json();
    world.traffic.events.push(...calls);
    return ok();
  }),
  route('GET', '/sandbox/events', ({ world, url }) => {
    const service = url.searchParams.get('service');
    return Response.json(world.traffic.events.filter((event) => !service || event.service === service));
  }),

  /**
   * Plans the next answers of an endpoint. `name` is the alias of a marketplace endpoint, a health tool with its alias
   * ("babyCry/checkCreditsBabyCry"), or a method and path ("GET /maps/api/geocode/json").
   */
  route('POST', '/sandbox/answers', async ({ world, request }) => {
    const { name, ...answer }: PlannedAnswer & { name: string } = await request.json();
    const { planned } = world.traffic;
    // Appends to what is already planned under this name, so earlier plans keep their place in
    // front.
    planned.set(name, [...(planned.get(name) ?? []), answer]);
    return ok();
  }),

  route('PUT', '/sandbox/lateness', async ({ world, request }) => {
    const { milliseconds }: { milliseconds: number } = await request.json();
    world.traffic.lateness = milliseconds;
    return ok();
  }),

  route('PUT', '/sandbox/losses', async ({ world, request }) => {
    const { every }: { every: number } = await request.json();
    // Setting this again also restarts the count of writes.
    world.traffic.losses = { every, writes: 0 };
    return ok();
  }),

  route('PATCH', '/sandbox/version', (call) => change(call.world.version, call)),
  route('PATCH', '/sandbox/bank', (call) => change(call.world.bank, call)),
  route('PATCH', '/sandbox/home', (call) => change(call.world.home, call)),
  route('GET', '/sandbox/store', ({ world }) => Response.json(world.store)),
  route('PATCH', '/sandbox/store', (call) => change(call.world.store, call)),
  route('PATCH', '/sandbox/packages/:id', (call) =>
    change(
      call.world.catalogue.packages.find(({ id }) => id === Number(call.params.id)),
      call,
    ),
  ),
  route('PUT', '/sandbox/campaigns/:id', async ({ world, params, request }) => {
    const { endsAt }: { endsAt: string } = await request.json();
    // Packages without a campaign drop out, as an empty array adds nothing to the result.
    const campaigns = world.catalogue.packages.flatMap(({ campaign }) => campaign ?? []);
    const matching = campaigns.filter(({ id }) => id === Number(params.id));
    // Several packages can carry a campaign with the same id, and all of them get the new end.
    // JSON has no dates, so the string is converted.
    for (const campaign of matching) campaign.endsAt = new Date(endsAt);
    return matching.length > 0 ? ok() : notFound('campaign');
  }),
  route('PATCH', '/sandbox/branches/:id', (call) =>
    change(
      call.world.catalogue.branches.find(({ id }) => id === Number(call.params.id)),
      call,
    ),
  ),

  route('GET', '/sandbox/codes/:mobile', ({ world, params }) => {
    const code = world.accounts.codes.get(params.mobile)?.code;
    return code ? ok({ code }) : notFound('code');
  }),
  /** Ends all sessions: the next request with a token is refused. */
  route('DELETE', '/sandbox/sessions', ({ world }) => {
    world.accounts.sessions.clear();
    return ok();
  }),

  route('PUT', '/sandbox/clock', async ({ world, request }) => {
    const { now }: { now: string } = await request.json();
    // Chat messages take their time from `world.clock`, whereas streamed chat answers are paced by
    // `Date.now()`.
    world.clock.moveTo(new Date(now));
    return ok({ now: world.clock.now() });
  }),

  route('GET', '/sandbox/live', ({ request }) => eventStream(eventsForPage(request.signal))),
  route('POST', '/sandbox/live/:event', async ({ params, request }) => {
    const data: unknown = await request.json();
    for (const send of openPages) send({ event: params.event, data });
    // The number tells a test whether anyone was listening. With 0 pages the event is gone, as it
    // isn't stored for later.
    return ok({ pages: openPages.size });
  }),
];
