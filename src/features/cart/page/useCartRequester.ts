import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { useUserLocation } from '@/api/session/geolocation';

/** Identifies the user in requests about a cart: a member by the token, a guest by the phone's id. */
export const useCartRequester = () => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: session } = useAuthSession();
  const { data: device } = useDeviceSession();
  return {
    isKnown: Boolean(isFetched && session && device),
    isMember: Boolean(session?.isAuthorized),
    queries: { user_location, device_id: session?.isAuthorized ? undefined : device?.id },
  };
};
