import type { ReservationStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { AppointmentScreen } from './appointment/AppointmentScreen';

export default stackOf<ReservationStackParams>({ details: AppointmentScreen });
