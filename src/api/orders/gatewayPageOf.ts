import type { OrderResponse } from './schemas';

const GATEWAYS = ['two_c_two_p', 'beam'];

/** The page on which an order is paid, if the marketplace has named one that the app can show. */
export const gatewayPageOf = ({ payment_system = '', payment_link }: OrderResponse['data']['attributes']) =>
  (GATEWAYS.includes(payment_system) && payment_link) || undefined;
