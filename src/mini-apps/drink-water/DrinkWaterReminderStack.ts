import type { DrinkWaterReminderStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { DrinkWaterReminderHomeScreen } from './DrinkWaterReminderHomeScreen';

export default createFeatureStack<DrinkWaterReminderStackParams>({ home: DrinkWaterReminderHomeScreen });
