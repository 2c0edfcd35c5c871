import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { colors } from '@/elements/theme';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { Disclaimer } from '../../features/Disclaimer';
import { useSaveShare } from '../../pictures/useSaveShare';
import { transforms } from '../../transforms/catalogue/transforms';
import type { TransformEntry } from '../entries';
import { formatLongDate } from '../storedTime';
import { DetailModal, type DetailProps } from './DetailModal';
import { DateLine } from './DetailSection';
import { SplitCard } from './SplitCard';
import { useStoredItem } from './useStoredItem';

/** The window for a stored photo transform. */
export const TransformDetailModal = ({ type, item, ...rest }: DetailProps & TransformEntry) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const stored = useStoredItem({ type, item }, () =>
    faceSkinScannerApiClient.getTransform(type, { userId: rest.userId, id: item.id }),
  );
  const shown = stored.data ?? item;
  const { i18n: textKeys, featureName, footerType, skipFooter } = transforms[type];
  const { isSharing, handleShareFeature, handleShareFromUrl } = useSaveShare({ featureName, footerType, skipFooter });
  const made = shown.madeUrl;
  const date = formatLongDate(shown.createdAt);

  return (
    <DetailModal
      {...rest}
      type={type}
      title={i18n.t(textKeys.headerTitle)}
      isLoading={stored.isLoading}
      hasFailed={stored.isError}
      isSharing={isSharing}
      onShare={() => (made ? handleShareFromUrl(made) : handleShareFeature())}
    >
      {(enlarge) => (
        <>
          <SplitCard
            halves={[
              { label: i18n.t(textKeys.beforeLabel), url: shown.originalUrl },
              {
                label: i18n.t(textKeys.afterLabel),
                url: made,
                placeholder: <Icon name="sparklesFilled" size={40} color={colors.faceSkinScannerBlue} />,
              },
            ]}
            onPress={enlarge}
          />
          <Disclaimer text={i18n.t(textKeys.resultDisclaimer)} />
          {date && <DateLine text={t('settings_generated_on', { date })} />}
        </>
      )}
    </DetailModal>
  );
};
