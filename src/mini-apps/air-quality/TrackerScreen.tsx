import { ToolPage } from '@/health/ToolPage';
import { AirTracker } from './AirTracker';

export const TrackerScreen = () => (
  <ToolPage tool="air_quality_tracker">{(userId) => <AirTracker userId={userId} />}</ToolPage>
);
