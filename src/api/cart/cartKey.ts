import { keyPart } from '../keyPart';

type Reader = { device_id?: string; user_location?: string };

/** A guest's cart and the same cart after signing in are two entries: only a guest sends a `device_id`. */
export const cartKey = (id: string, { device_id, user_location }: Reader = {}) => [
  'cart',
  id,
  keyPart('device_id', device_id),
  keyPart('user_location', user_location),
];
