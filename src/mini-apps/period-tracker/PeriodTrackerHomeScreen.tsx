import { useRef } from 'react';
import type { ScreenshotViewRef } from '@/device/capture/ScreenshotView';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { TrackerHome } from './TrackerHome';

export const PeriodTrackerHomeScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  const picture = useRef<ScreenshotViewRef>(null);
  return (
    <ToolPage ref={page} picture={picture} tool="period_tracker">
      {(userId) => <TrackerHome userId={userId} picture={picture} closeShareSheet={() => page.current?.closeSheet()} />}
    </ToolPage>
  );
};
