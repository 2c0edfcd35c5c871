import { fetchList } from '@/mini-app-shared/fetchList';
import { reportRoomClient } from './reportRoomClient';

/** The phone's rooms. Those without an id are left out, as they can't be opened. */
export const fetchRooms = async (device_id: string, signal?: AbortSignal) => {
  const rooms = await fetchList(
    () => reportRoomClient.get('/list_room', { queries: { device_id }, signal }),
    (answer) => answer.rooms,
  );
  return rooms.filter(({ channel_id }) => channel_id);
};
