import { useRef } from 'react';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { DrinkWaterHome } from './DrinkWaterHome';

export const DrinkWaterReminderHomeScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  return (
    <ToolPage ref={page} tool="drink_water_reminder">
      {(userId) => <DrinkWaterHome userId={userId} closeShareSheet={() => page.current?.closeSheet()} />}
    </ToolPage>
  );
};
