import type { PaymentStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { PaymentDetailsScreen } from './payment/PaymentDetailsScreen';

export default stackOf<PaymentStackParams>({ details: PaymentDetailsScreen });
