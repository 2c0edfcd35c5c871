import { PERIOD_TRACKER_IMAGE_BASE_URL } from '@/base/config';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';

export const CalendarPicture = ({ size }: { size: number }) => (
  <ToolIllustration source={`${PERIOD_TRACKER_IMAGE_BASE_URL}/menstrual-cycle-tracker-calendar.png`} size={size} />
);
