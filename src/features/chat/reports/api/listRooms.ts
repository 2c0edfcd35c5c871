import { needed } from '@/api/client/writeOnce';
import { reportRoomClient } from './reportRoomClient';

/** The phone's rooms as they are now. Fails when the service doesn't tell. */
export const listRooms = async (device_id: string) =>
  needed((await reportRoomClient.get('/list_room', { queries: { device_id } })).rooms);
