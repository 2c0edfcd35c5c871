import type { ServicePaths } from '@/api/declaration';

export const reportRoomPaths = {
  getRooms: ['get', '/list_room'],
  createRoom: ['post', '/create_room', 'once'],
  deleteRoom: ['delete', '/delete_room', 'repeated', 'text-answer'],
} as const satisfies ServicePaths;
