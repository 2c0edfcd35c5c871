import { ToolPage } from '@/health/ToolPage';
import { DrinkWaterHome } from './DrinkWaterHome';

export const DrinkWaterReminderHomeScreen = () => (
  <ToolPage tool="drink_water_reminder">{(userId) => <DrinkWaterHome userId={userId} />}</ToolPage>
);
