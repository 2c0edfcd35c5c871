import { skipToken, useQuery } from '@tanstack/react-query';
import { useDeviceSession } from '@/api/session/deviceSession';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { fetchRooms } from './fetchRooms';

/** The reports that were read on this phone. */
export const useReportRooms = () => {
  const { data: phone } = useDeviceSession();
  const device_id = phone?.id;
  return useQuery({
    queryKey: ['ehr_rooms'],
    queryFn: device_id ? ({ signal }) => fetchRooms(device_id, signal) : skipToken,
    // Refetched when the user comes back to the page: a report may have been added meanwhile.
    enabled: useIsInFront(),
    staleTime: 0,
    gcTime: 600_000,
  });
};
