import { queryClient } from '@/api/queryClient';
import { deleteRoom } from './deleteRoom';

const room = (channel_id: string) => ({ channel_id });

/** A fake service that loses every response to a deletion (`isDone`: after doing the work). Every other list lacks `rooms`. */
const loseDeletions = (isDone: boolean) => {
  let rooms = [room('mine'), room('other')];
  let isLeftOut = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, { method = 'GET' } = {}) => {
    if (method === 'GET') {
      isLeftOut = !isLeftOut;
      return Response.json(isLeftOut ? {} : { rooms });
    }
    if (isDone) rooms = rooms.filter(({ channel_id }) => channel_id !== 'mine');
    throw new TypeError('The line broke');
  });
};

afterEach(() => {
  jest.restoreAllMocks();
  queryClient.clear();
});

test('succeeds if the room is gone, even though the response was lost', async () => {
  queryClient.setQueryData(['ehr_rooms'], [room('mine'), room('other')]);
  loseDeletions(true);
  await deleteRoom('phone', 'mine');
  expect(queryClient.getQueryData(['ehr_rooms'])).toEqual([room('other')]);
});

test('fails if the room is still there', async () => {
  loseDeletions(false);
  await expect(deleteRoom('phone', 'mine')).rejects.toThrow('failed');
});
