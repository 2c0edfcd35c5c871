import { useRef } from 'react';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { TrackerHome } from './TrackerHome';

export const PeriodTrackerHomeScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  return (
    <ToolPage ref={page} tool="period_tracker">
      {(userId) => <TrackerHome userId={userId} closeShareSheet={() => page.current?.closeSheet()} />}
    </ToolPage>
  );
};
