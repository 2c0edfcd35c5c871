import type { OfflineReservationStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { BookingScreen } from './booking/BookingScreen';

export default stackOf<OfflineReservationStackParams>({ details: BookingScreen });
