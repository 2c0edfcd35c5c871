import type { CalorieTrackerStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { MealFeedScreen } from './feed/MealFeedScreen';
import { SettingsScreen } from './settings/SettingsScreen';

export default stackOf<CalorieTrackerStackParams>({ details: MealFeedScreen, settings: SettingsScreen });
