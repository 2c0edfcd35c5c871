import type { DrinkWaterReminderStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { DrinkWaterReminderHomeScreen } from './DrinkWaterReminderHomeScreen';

export default stackOf<DrinkWaterReminderStackParams>({ home: DrinkWaterReminderHomeScreen });
