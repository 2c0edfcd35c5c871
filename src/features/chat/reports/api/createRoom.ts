import { i18n } from '@/base/texts/i18n';
import type { Visit } from '@/elements/visit/createVisit';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteRoom } from './deleteRoom';
import { fetchRooms } from './fetchRooms';
import { reportRoomClient } from './reportRoomClient';

/** How long the service may take: if its response is lost, the new room is looked for until then. */
const USUAL_TIME_MS = 20_000;

/** The last visit that asked for a room. While one is being created, a second call gets the same room. */
let owner: Visit | undefined;

/**
 * Creates a chat room for a report and returns its id. If the user has left meanwhile, the room is deleted again: an empty one
 * would stay in the list.
 */
export const createRoom = async (device_id: string, visit: Visit) => {
  // If the response is lost, the new room is the one that wasn't in this list.
  const ids = (await fetchRooms(device_id).catch(reportError))?.map(({ channel_id }) => channel_id);
  visit.throwIfEnded();
  owner = visit;
  const { channel_id } = await reportRoomClient.post(
    '/create_room',
    { device_id },
    {
      about: i18n.t('texts.report_analyzer'),
      usualTime: USUAL_TIME_MS,
      before: { ids },
      isComplete: (room) => room.channel_id,
      findResult: async ({ ids: known }) =>
        known ? (await fetchRooms(device_id)).find(({ channel_id }) => !known.includes(channel_id)) : 'cannot_tell',
    },
  );
  if (visit.signal.aborted && owner === visit) await deleteRoom(device_id, channel_id);
  visit.throwIfEnded();
  return channel_id;
};
