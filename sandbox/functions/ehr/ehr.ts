import { reportRoomEndpoints } from '@/features/chat/reports/api/endpoints';
import { reportRoomPaths } from '@/features/chat/reports/api/paths';
import { addChannel, channelsOf, removeChannel } from '../../chat/chatService';
import { serve } from '../serve';

const APP = 'ehr';
const BOT = 'qiscus-period-tracker-chat';

const roomOf = ({ url, createdAt, name }: { url: string; createdAt: number; name: string }) => ({
  channel_id: url,
  timestamp: createdAt,
  room_name: name,
});

/** Rooms in which the assistant reads a medical report: channels of the chat service, by phone. */
export const ehr = serve('/ehr', reportRoomPaths, reportRoomEndpoints, {
  getRooms: ({ queries, world }) => ({
    rooms: channelsOf(world, APP)
      .filter(({ userIds }) => userIds.includes(queries.device_id))
      .map(roomOf)
      .toReversed(),
  }),

  createRoom: ({ body, world }) => {
    const number = channelsOf(world, APP).length + 1;
    return roomOf(addChannel(world, APP, `Health report ${number}`, [body.device_id, BOT]));
  },

  deleteRoom: ({ body, world }) => {
    const isOwn = channelsOf(world, APP).some(
      ({ url, userIds }) => url === body.channel_id && userIds.includes(body.device_id),
    );
    if (isOwn) removeChannel(world, APP, body.channel_id);
    return { success: isOwn };
  },
});
