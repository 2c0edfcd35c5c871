import type { ReservationStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { AppointmentScreen } from './appointment/AppointmentScreen';

export default createFeatureStack<ReservationStackParams>({ details: AppointmentScreen });
