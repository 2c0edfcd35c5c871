import type { OrderResponse } from './schemas';

const GATEWAYS = ['two_c_two_p', 'beam'];

/** Where an order is paid, if the marketplace names a page that can be shown. */
export const gatewayPageOf = ({ payment_system = '', payment_link }: OrderResponse['data']['attributes']) =>
  (GATEWAYS.includes(payment_system) && payment_link) || undefined;
