import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { BillPaymentScreen } from './payment/BillPaymentScreen';
import { TillScreen } from './payment/till/TillScreen';

export default stackOf<OfflinePaymentStackParams>({ create: TillScreen, details: BillPaymentScreen });
