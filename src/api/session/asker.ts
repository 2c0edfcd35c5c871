import { getAuthSession } from './authSession';
import { getDeviceSession } from './deviceSession';

/** Who asks, at this very moment: a sign-out may come between two requests. A member is known by the token. */
export const askerOf = () => (getAuthSession().isAuthorized ? {} : { device_id: getDeviceSession().id });
