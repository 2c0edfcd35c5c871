import type { OrderStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { OrderItemScreen } from './item/OrderItemScreen';
import { OrderListScreen } from './list/OrderListScreen';
import { WalkInOrderScreen } from './walkIn/WalkInOrderScreen';

export default stackOf<OrderStackParams>({
  list: OrderListScreen,
  details: OrderItemScreen,
  offline_details: WalkInOrderScreen,
});
