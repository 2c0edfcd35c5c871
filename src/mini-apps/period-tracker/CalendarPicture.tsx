import { PERIOD_TRACKER_IMAGE_BASE_URL } from '@/base/config';
import { ToolPicture } from '@/health/ToolPicture';

export const CalendarPicture = ({ size }: { size: number }) => (
  <ToolPicture source={`${PERIOD_TRACKER_IMAGE_BASE_URL}/menstrual-cycle-tracker-calendar.png`} size={size} />
);
