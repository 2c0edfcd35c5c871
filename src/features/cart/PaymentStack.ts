import type { PaymentStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { PaymentDetailsScreen } from './payment/PaymentDetailsScreen';

export default createFeatureStack<PaymentStackParams>({ details: PaymentDetailsScreen });
