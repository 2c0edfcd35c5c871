import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { ToolHeader } from '@/health/ToolHeader';

export const FeedHeader = () => {
  const { t } = useI18n('calories');
  const openSettings = () => {
    open('calorie_tracker', { screen: 'settings' });
    captureAnalyticsEvent('calorie_tracker_config_menu_view');
  };
  return (
    <ToolHeader title={t('title')}>
      <IconButton aria-label={t('settings')} onPress={openSettings}>
        <CircleIcon name="settings" variant="light" buttonSize={30} iconSize={18} />
      </IconButton>
    </ToolHeader>
  );
};
