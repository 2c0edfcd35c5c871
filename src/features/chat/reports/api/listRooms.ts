import { orNone } from '@/api/client/orNone';
import { reportRoomClient } from './reportRoomClient';

/** The phone's rooms as they are now; none while the service hasn't heard of it. Without an address nobody can enter one. */
export const listRooms = async (device_id: string, signal?: AbortSignal) => {
  const { rooms = [] } = await orNone(reportRoomClient.get('/list_room', { queries: { device_id }, signal }), {});
  return rooms.filter(({ channel_id }) => channel_id);
};
