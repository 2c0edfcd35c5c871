import { i18n } from '@/base/texts/i18n';
import type { Visit } from '@/elements/visit/createVisit';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteRoom } from './deleteRoom';
import { fetchRooms } from './fetchRooms';
import { reportRoomClient } from './reportRoomClient';

/** How long a room may take, in milliseconds. */
const USUAL_TIME_MS = 20_000;

/** Whose room it is: one that is still on its way goes to whoever has chosen a report last. */
let owner: Visit | undefined;

/** The address of a new room. Whoever has gone meanwhile gets none: an empty room would stand in the list. */
export const createRoom = async (device_id: string, visit: Visit) => {
  // If the answer is lost, the new room is the one that wasn't listed before.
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
      isWhole: (room) => room.channel_id,
      findDone: async ({ ids: known }) =>
        known ? (await fetchRooms(device_id)).find(({ channel_id }) => !known.includes(channel_id)) : 'nowhere',
    },
  );
  if (visit.signal.aborted && owner === visit) await deleteRoom(device_id, channel_id);
  visit.throwIfEnded();
  return channel_id;
};
