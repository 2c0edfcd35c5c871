import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { useUserLocation } from '@/api/session/geolocation';

/** What every question about a cart says of the one who asks, once that is known. A member is known by the token. */
export const useCartReader = () => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: person } = useAuthSession();
  const { data: device } = useDeviceSession();
  return {
    isKnown: Boolean(isFetched && person && device),
    isMember: Boolean(person?.isAuthorized),
    queries: { user_location, device_id: person?.isAuthorized ? undefined : device?.id },
  };
};
