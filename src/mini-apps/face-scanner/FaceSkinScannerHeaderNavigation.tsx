import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { ToolHeader } from '@/health/ToolHeader';

type Props = {
  titleKey?: TextKey;
  /** Beside the title; the app's own picture when absent. */
  iconUrl?: string;
  showShareButton?: boolean;
  showSettingsButton?: boolean;
  onPressShare?: () => void;
  onPressSettings?: () => void;
  /** For pages that report the share by themselves. */
  skipShareEvent?: boolean;
};

/** The top of every page of the scanner. */
export const FaceSkinScannerHeaderNavigation = ({
  titleKey = 'face_skin_scanner.title',
  iconUrl,
  showShareButton = false,
  showSettingsButton = true,
  onPressShare,
  onPressSettings,
  skipShareEvent = false,
}: Props) => {
  const { i18n } = useI18n();

  const share = () => {
    onPressShare?.();
    if (!skipShareEvent) captureAnalyticsEvent('face_skin_scanner_share_header');
  };
  const openSettings = () => {
    onPressSettings?.();
    captureAnalyticsEvent('face_skin_scanner_settings_view');
  };

  return (
    <ToolHeader title={i18n.t(titleKey)} picture={iconUrl}>
      {showShareButton && (
        <IconButton onPress={share}>
          <CircleIcon name="share" variant="light" buttonSize={30} iconSize={18} />
        </IconButton>
      )}
      {showSettingsButton && (
        <IconButton onPress={openSettings}>
          <CircleIcon name="settings" variant="light" buttonSize={30} iconSize={18} />
        </IconButton>
      )}
    </ToolHeader>
  );
};
