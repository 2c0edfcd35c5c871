import { createVisit } from '@/elements/visit/createVisit';
import { createRoom } from './createRoom';

/** A fake service that takes its time to create a room, and may lose the response. */
const startService = (isAnswerLost: boolean) => {
  let rooms = [{ channel_id: 'old' }];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, { method = 'GET', body } = {}) => {
    if (method === 'GET') return Response.json({ rooms });
    if (method === 'DELETE') {
      rooms = rooms.filter(({ channel_id }) => !String(body).includes(channel_id));
      return new Response('Deleted');
    }
    await new Promise((done) => setTimeout(done, 50));
    const room = { channel_id: `new ${rooms.length}` };
    rooms.push(room);
    if (isAnswerLost) throw new TypeError('The line broke');
    return Response.json(room);
  });
  return () => rooms.map(({ channel_id }) => channel_id);
};

afterEach(() => jest.restoreAllMocks());

const wait = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

test.each([false, true])(
  'a later call gets the room that is still being created (its response is lost: %s)',
  async (isLost) => {
    const listed = startService(isLost);
    const [first, second] = [createVisit(), createVisit()];
    const left = createRoom('phone', first.visit).catch(({ name }) => name);
    await wait(20);
    first.end();
    const room = createRoom('phone', second.visit);
    expect(await Promise.all([left, room])).toEqual(['AbortError', 'new 1']);
    expect(listed()).toEqual(['old', 'new 1']);
  },
);

test('deletes the new room if the user has left', async () => {
  const listed = startService(false);
  const { visit, end } = createVisit();
  const left = createRoom('phone', visit).catch(({ name }) => name);
  await wait(20);
  end();
  expect(await left).toBe('AbortError');
  expect(listed()).toEqual(['old']);
});
