import type { OrderStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { OrderItemScreen } from './item/OrderItemScreen';
import { OrderListScreen } from './list/OrderListScreen';
import { WalkInOrderScreen } from './walkIn/WalkInOrderScreen';

export default createFeatureStack<OrderStackParams>({
  list: OrderListScreen,
  details: OrderItemScreen,
  offline_details: WalkInOrderScreen,
});
