/*
 * Lists, creates and deletes one app's chat channels for the phone named by `device_id`. Listing
 * and deleting both go through `roomsOf`, so they reach only channels that the phone is a member
 * of.
 */
import { reportRoomEndpoints } from '@/features/chat/reports/api/endpoints';
import { reportRoomPaths } from '@/features/chat/reports/api/paths';
import { addChannel, channelsOf, removeChannel } from '../../chat/chatService';
import { nothingYet } from '../../http/Refusal';
import type { World } from '../../world/world';
import { serve } from '../serve';

const APP = 'ehr';
const BOT = 'qiscus-period-tracker-chat';

const roomsOf = (world: World, phone: string) =>
  channelsOf(world, APP).filter(({ userIds }) => userIds.includes(phone));

/**
 * The service for the rooms in which the assistant reads medical reports. These are channels of the chat service, and belong to a
 * phone.
 */
export const ehr = serve('/ehr', reportRoomPaths, reportRoomEndpoints, {
  getRooms: ({ queries, world }) => {
    const rooms = roomsOf(world, queries.device_id);
    // Having no rooms is answered with a 404, not with an empty list.
    if (rooms.length === 0) throw nothingYet(404);
    return {
      rooms: rooms
        .map(({ url, createdAt, name }) => ({ channel_id: url, timestamp: createdAt, room_name: name }))
        .toReversed(),
    };
  },

  createRoom: ({ body, world }) => {
    // The number counts the channels of all phones, so with three channels in the app, a phone's
    // first room is "Health report 4".
    const number = channelsOf(world, APP).length + 1;
    return { channel_id: addChannel(world, APP, `Health report ${number}`, [body.device_id, BOT]).url };
  },

  deleteRoom: ({ body, world }) => {
    // A channel of another phone stays, and the reply is the same empty one.
    if (roomsOf(world, body.device_id).some(({ url }) => url === body.channel_id))
      removeChannel(world, APP, body.channel_id);
    return '';
  },
});
