import { useRef } from 'react';
import type { ScreenshotViewRef } from '@/device/capture/ScreenshotView';
import { ToolPage } from '@/health/ToolPage';
import { TrackerHome } from './TrackerHome';

export const PeriodTrackerHomeScreen = () => {
  const picture = useRef<ScreenshotViewRef>(null);
  return (
    <ToolPage picture={picture} tool="period_tracker">
      {(userId) => <TrackerHome userId={userId} picture={picture} />}
    </ToolPage>
  );
};
