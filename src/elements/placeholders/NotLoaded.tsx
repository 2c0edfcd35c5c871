import { useI18n } from '@/base/texts/useI18n';
import { NoContentPlaceholder } from './NoContentPlaceholder';

/** In place of what didn't come: it may well be there. */
export const NotLoaded = ({ onRetry }: { onRetry?: () => unknown }) => {
  const { i18n } = useI18n();
  return <NoContentPlaceholder description={i18n.t('texts.not_loaded')} onPress={onRetry} />;
};
