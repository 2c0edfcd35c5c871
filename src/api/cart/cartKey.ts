import { keyPart } from '../keyPart';

type Reader = { device_id?: string; user_location?: string };

/** The query key of a cart. Only guests send a `device_id`, so a guest's cart gets another key after the sign-in. */
export const cartKey = (id: string, { device_id, user_location }: Reader = {}) => [
  'cart',
  id,
  keyPart('device_id', device_id),
  keyPart('user_location', user_location),
];
