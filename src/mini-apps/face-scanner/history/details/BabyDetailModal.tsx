/*
 * Shows the pictures of a predicted boy and girl from a stored result, and shares one of them. It
 * asks the service for the full result and passes the state of that request to `DetailModal`,
 * which draws the content only after loading without an error.
 */
import { useI18n } from '@/base/texts/useI18n';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import type { BabyHistoryItem } from '../../api/types';
import { Disclaimer } from '../../features/Disclaimer';
import { useSaveShare } from '../../pictures/useSaveShare';
import { childUrl } from '../entries';
import { formatLongDate } from '../storedTime';
import { DetailModal, type DetailProps } from './DetailModal';
import { DateLine } from './DetailSection';
import { SplitCard } from './SplitCard';
import { useStoredItem } from './useStoredItem';

/** The window for a stored baby prediction. */
export const BabyDetailModal = ({ item, ...rest }: DetailProps & { item: BabyHistoryItem }) => {
  const { t } = useI18n('face_skin_scanner');
  const stored = useStoredItem({ type: 'baby', item }, () => faceSkinScannerApiClient.getBaby({ babyId: item.id }));
  // Until the request delivers, the list's own item supplies the values, so sharing already has a
  // picture to work with if the item contains one.
  const { boy, girl, createdAt } = stored.data ?? item;
  const { isSharing, handleShareFeature, handleShareFromUrl } = useSaveShare({
    featureName: 'baby',
    footerType: 'baby',
    featureShareMessageKey: 'face_skin_scanner.baby_feature_share_message',
  });
  // Only one picture can be shared: the boy's if there is one, otherwise the girl's. If both are
  // missing, `onShare` falls back on sharing the feature.
  const picture = childUrl(boy) || childUrl(girl);
  const date = formatLongDate(createdAt);

  return (
    <DetailModal
      {...rest}
      type="baby"
      title={t('baby_prediction')}
      isLoading={stored.isLoading}
      loadingText={t('loading_details')}
      hasFailed={stored.isError}
      isSharing={isSharing}
      onShare={() => (picture ? handleShareFromUrl(picture) : handleShareFeature())}
    >
      {(enlarge) => (
        <>
          <SplitCard
            halves={[
              { label: t('baby_boy'), url: childUrl(boy) },
              { label: t('baby_girl'), url: childUrl(girl) },
            ]}
            hint={t('tap_to_enlarge')}
            onPress={enlarge}
          />
          <Disclaimer text={t('baby_disclaimer')} />
          {date && <DateLine text={t('settings_generated_on', { date })} />}
        </>
      )}
    </DetailModal>
  );
};
