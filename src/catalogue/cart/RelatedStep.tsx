import { View } from 'react-native';
import { useDeletePackageCart } from '@/api/cart/useDeletePackageCart';
import { useUpdatePackageCart } from '@/api/cart/useUpdatePackageCart';
import { useProductCartRelatedProducts } from '@/api/packages/cartQueries';
import { askerOf } from '@/api/session/asker';
import { getUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { logAddToCartEvent } from '@/events/cartEvents';
import { reportError } from '@/platform/errorReports/reportError';
import { sheetStyles } from '../sheetStyles';
import { reportAdded } from './addPackage';
import type { CartFlow, CartFlowState } from './createCartFlow';
import { SimilarProductsVerticalFlatList } from './SimilarProductsVerticalFlatList';

type Props = {
  packageId: number;
  flow: CartFlow;
  state: CartFlowState;
  footerInset: number;
  onPressProduct: () => void;
};

export const RelatedStep = ({ packageId, flow, state, footerInset, onPressProduct }: Props) => {
  const { i18n } = useI18n();
  const { cartId, branchId = 0 } = state;
  const { data, isLoading, refetch } = useProductCartRelatedProducts({
    params: { id: packageId },
    queries: { cart_url: cartId, location_id: branchId },
    queryOptions: { enabled: Boolean(cartId && branchId) },
  });
  const { mutateAsync: addOne } = useUpdatePackageCart();
  const { mutateAsync: takeOne } = useDeletePackageCart();

  const line = (id: number) => ({
    params: { id: cartId, package_id: String(id) },
    queries: { ...askerOf(), user_location: getUserLocation() },
  });

  const increase = async (id: number) => {
    try {
      const cart = await addOne(line(id));
      haptics.success();
      reportAdded(cart, id);
      return true;
    } catch (error) {
      haptics.error();
      reportError(error);
      return false;
    }
  };

  const decrease = async (id: number) => {
    try {
      const cart = await takeOne(line(id));
      haptics.destructive();
      logAddToCartEvent({ response: cart, item_id: id, event: 'remove_from_cart' });
      return true;
    } catch (error) {
      haptics.error();
      reportError(error);
      return false;
    }
  };

  return (
    <>
      <View style={sheetStyles.list}>
        <SimilarProductsVerticalFlatList
          data={data?.data}
          isLoading={isLoading}
          onRefresh={refetch}
          onPressAddToCart={flow.addRelated}
          onPressPackageIncrease={increase}
          onPressPackageDecrease={decrease}
          onPressProduct={onPressProduct}
        />
      </View>
      <View style={[sheetStyles.footer, { paddingBottom: footerInset }]}>
        <Button
          text={i18n.t('buttons.go_to_shopping_cart')}
          size="lg"
          textSize="lg"
          textWeight="semibold"
          onPress={() => {
            haptics.buttonPress();
            flow.goToCart();
          }}
        />
      </View>
    </>
  );
};
