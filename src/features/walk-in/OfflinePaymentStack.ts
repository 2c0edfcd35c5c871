/*
 * Default-exports the stack for paying a bill: create shows the form, details the payment that has
 * been made from it.
 */
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { CreateOfflinePaymentScreen } from './payment/form/CreateOfflinePaymentScreen';
import { OfflinePaymentDetailsScreen } from './payment/OfflinePaymentDetailsScreen';

export default createFeatureStack<OfflinePaymentStackParams>({
  create: CreateOfflinePaymentScreen,
  details: OfflinePaymentDetailsScreen,
});
