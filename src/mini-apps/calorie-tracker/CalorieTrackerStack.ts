import type { CalorieTrackerStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { MealFeedScreen } from './feed/MealFeedScreen';
import { CalorieTrackerSettingsScreen } from './settings/CalorieTrackerSettingsScreen';

export default createFeatureStack<CalorieTrackerStackParams>({
  details: MealFeedScreen,
  settings: CalorieTrackerSettingsScreen,
});
