import { useI18n } from '@/base/texts/useI18n';
import { NoContentPlaceholder } from './NoContentPlaceholder';

/** Shown when something couldn't be loaded, which doesn't mean that it doesn't exist. */
export const NotLoaded = ({ onRetry }: { onRetry?: () => unknown }) => {
  const { i18n } = useI18n();
  return <NoContentPlaceholder description={i18n.t('texts.not_loaded')} onPress={onRetry} />;
};
