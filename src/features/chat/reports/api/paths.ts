import type { ServicePaths } from '@/api/declaration';

export const reportRoomPaths = {
  getRooms: ['get', '/list_room'],
  createRoom: ['post', '/create_room'],
  deleteRoom: ['delete', '/delete_room', 'text-answer'],
} as const satisfies ServicePaths;
