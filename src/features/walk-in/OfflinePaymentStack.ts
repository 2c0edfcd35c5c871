import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { OfflinePaymentDetailsScreen } from './payment/OfflinePaymentDetailsScreen';
import { CreateOfflinePaymentScreen } from './payment/till/CreateOfflinePaymentScreen';

export default createFeatureStack<OfflinePaymentStackParams>({
  create: CreateOfflinePaymentScreen,
  details: OfflinePaymentDetailsScreen,
});
