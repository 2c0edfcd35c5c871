import { useRef } from 'react';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { AirTracker } from './AirTracker';

export const TrackerScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  return (
    <ToolPage ref={page} tool="air_quality_tracker">
      {(userId) => <AirTracker userId={userId} closeShareSheet={() => page.current?.closeSheet()} />}
    </ToolPage>
  );
};
