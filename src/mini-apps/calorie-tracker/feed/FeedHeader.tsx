import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';

export const FeedHeader = () => {
  const { t } = useI18n('calories');
  const openSettings = () => {
    openRoute('calorie_tracker', { screen: 'settings' });
    captureAnalyticsEvent('calorie_tracker_config_menu_view');
  };
  return (
    <ToolHeader title={t('title')}>
      <ToolAction icon="settings" label={t('settings')} onPress={openSettings} />
    </ToolHeader>
  );
};
