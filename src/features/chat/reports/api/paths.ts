import type { ServicePaths } from '@/api/declaration';

export const reportRoomPaths = {
  getRooms: ['get', '/list_room'],
  createRoom: ['post', '/create_room', 'once'],
  deleteRoom: ['delete', '/delete_room', 'auto_retry', 'text-answer'],
} as const satisfies ServicePaths;
