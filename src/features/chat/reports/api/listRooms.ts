import { orNone } from '@/api/client/orNone';
import { reportRoomClient } from './reportRoomClient';

/** The phone's rooms as they are now. Fails when the service doesn't tell; some write an empty list as none. */
export const listRooms = async (device_id: string, signal?: AbortSignal) => {
  const asked = reportRoomClient.get('/list_room', { queries: { device_id }, signal });
  const { rooms = [] } = await orNone(asked, {});
  return rooms;
};
