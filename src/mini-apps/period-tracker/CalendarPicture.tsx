import { PERIOD_TRACKER_IMAGE_BASE_URL } from '@/base/config';
import { Picture } from '@/elements/Picture';

export const CalendarPicture = ({ size }: { size: number }) => (
  <Picture
    source={`${PERIOD_TRACKER_IMAGE_BASE_URL}/menstrual-cycle-tracker-calendar.png`}
    fallback={null}
    contentFit="contain"
    style={{ width: size, height: size }}
  />
);
