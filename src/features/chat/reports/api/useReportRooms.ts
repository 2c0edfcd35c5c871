import { skipToken, useQuery } from '@tanstack/react-query';
import { useDeviceSession } from '@/api/session/deviceSession';
import { reportRoomClient } from './reportRoomClient';

/** The reports that were read on this phone. */
export const useReportRooms = () => {
  const { data: phone } = useDeviceSession();
  const device_id = phone?.id;
  return useQuery({
    queryKey: ['ehr_rooms'],
    queryFn: device_id
      ? ({ signal }) => reportRoomClient.get('/list_room', { queries: { device_id }, signal })
      : skipToken,
    // A room without an address can't be entered; no list is not an empty one.
    select: ({ rooms }) => (rooms ? { rooms: rooms.filter(({ channel_id }) => channel_id) } : null),
    staleTime: 300_000,
    gcTime: 600_000,
  });
};
