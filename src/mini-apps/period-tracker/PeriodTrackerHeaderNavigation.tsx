import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { ToolHeader } from '@/health/ToolHeader';

export const PeriodTrackerHeaderNavigation = ({ onCalendarPress }: { onCalendarPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <ToolHeader title={i18n.t('period_tracker.title')}>
      <IconButton onPress={onCalendarPress}>
        <CircleIcon name="calendarOutlines" buttonSize={27} iconSize={24} iconVariant="primary" variant="transparent" />
      </IconButton>
    </ToolHeader>
  );
};
