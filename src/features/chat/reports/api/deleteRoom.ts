import { unlessDeleted } from '@/api/client/unlessDeleted';
import { queryClient } from '@/api/queryClient';
import { i18n } from '@/base/texts/i18n';
import type { ReportRoomSchema } from './endpoints';
import { listRooms } from './listRooms';
import { reportRoomClient } from './reportRoomClient';

/** Ends when the list on screen has been read again. */
export const deleteRoom = async (device_id: string, channel_id: string) => {
  const isOther = (room: { channel_id: string }) => room.channel_id !== channel_id;
  const findDone = async () => (await listRooms(device_id)).every(isOther) || undefined;
  await reportRoomClient
    .delete('/delete_room', { device_id, channel_id }, { findDone, about: i18n.t('texts.delete_chat') })
    .catch(unlessDeleted);
  // It is gone even if the list can't be read again right now.
  const queryKey = ['ehr_rooms'];
  queryClient.setQueryData<ReportRoomSchema[]>(queryKey, (known) => known?.filter(isOther));
  await queryClient.invalidateQueries({ queryKey });
};
