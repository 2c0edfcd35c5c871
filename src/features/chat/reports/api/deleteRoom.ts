import { ignoreNotFound } from '@/api/client/ignoreNotFound';
import { queryClient } from '@/api/queryClient';
import { i18n } from '@/base/texts/i18n';
import type { ReportRoomSchema } from './endpoints';
import { fetchRooms } from './fetchRooms';
import { reportRoomClient } from './reportRoomClient';

/** Resolves when the list on the screen has been refetched. */
export const deleteRoom = async (device_id: string, channel_id: string) => {
  const isOther = (room: { channel_id: string }) => room.channel_id !== channel_id;
  const findResult = async () => (await fetchRooms(device_id)).every(isOther) || undefined;
  await reportRoomClient
    .delete('/delete_room', { device_id, channel_id }, { findResult, about: i18n.t('texts.delete_chat') })
    .catch(ignoreNotFound);
  // The room is gone, even if the list can't be refetched right now.
  const queryKey = ['ehr_rooms'];
  queryClient.setQueryData<ReportRoomSchema[]>(queryKey, (known) => known?.filter(isOther));
  await queryClient.invalidateQueries({ queryKey });
};
