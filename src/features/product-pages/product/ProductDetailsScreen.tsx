import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useProduct } from '@/api/packages/useProduct';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import type { ProductStackParams } from '@/base/routes/params';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useOneSignalTagsOnce, useTrackProductView } from '@/events/productEvents';
import { useAskQuestionModal } from '../questions/useAskQuestionModal';
import { ProductHeaderNavigation } from './ProductHeaderNavigation';
import { ProductPage } from './ProductPage';

const slugOf = (url = '') => url.split('/').filter(Boolean).at(-1);

/**
 * Holds the view events and the window for questions. They must outlast `ProductPage`, which may be unmounted and drawn again
 * during one visit.
 */
export const ProductDetailsScreen = ({ route }: NativeStackScreenProps<ProductStackParams, 'details'>) => {
  const id = Number(route.params.id);
  const product = useProduct(id);
  const { data: response } = product;
  const { hideAll } = useToast();
  const question = useAskQuestionModal();
  // biome-ignore lint/plugin: the time at which the page was opened doesn't change.
  const [viewed] = useState(() => ({ last_item_viewed: String(id), viewed_item_at: String(Date.now()) }));
  useOneSignalTagsOnce(viewed);
  useTrackProductView({ response });
  useOneSignalPageValueTrigger('product', slugOf(response?.data.attributes.full_url) ?? '');
  const leave = useEffectEvent(hideAll);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) return () => leave();
  }, [isInFront]);

  return (
    <>
      <WhenLoaded
        query={product}
        frame={(waiting) => (
          <SafeAreaViewFixed edges={['top', 'bottom']} style={{ flex: 1, backgroundColor: colors.fillLight }}>
            <ProductHeaderNavigation />
            {waiting}
          </SafeAreaViewFixed>
        )}
      >
        {(data) => <ProductPage response={data} onAsk={question.ask} />}
      </WhenLoaded>
      {question.modal}
      {response && <RequestPermissionLocationModal />}
    </>
  );
};
