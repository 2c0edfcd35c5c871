import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { relatedProductsQuery } from '@/api/packages/addToCartQueries';
import { useI18n } from '@/base/texts/useI18n';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { useFooterInset } from '@/catalogue/useFooterInset';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { PlainList } from '@/elements/lists/PlainList';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import type { CartFlow, CartFlowState } from './createCartFlow';
import { SimilarProductCard } from './SimilarProductCard';

type Props = {
  packageId: number;
  flow: CartFlow;
  state: CartFlowState;
  onPressSimilarProduct: () => void;
};

/** Other packages at the same branch, each with its own button for the cart. */
export const RelatedStep = ({ packageId, flow, state, onPressSimilarProduct }: Props) => {
  const { i18n } = useI18n();
  const footerInset = useFooterInset();
  const { cartId, branchId = 0 } = state;
  const related = useQuery(relatedProductsQuery(packageId, cartId, branchId));

  return (
    // The page's own toasts would be hidden behind the sheet.
    <ToastProvider>
      <View style={sheetStyles.list}>
        <WhenLoaded query={related} loader={<VerticalFlatListLoader variant="transparent" />}>
          {({ data }) => (
            <PlainList
              data={data}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => (
                <SimilarProductCard item={item} flow={flow} state={state} onOpen={onPressSimilarProduct} />
              )}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={{ paddingBottom: 12 }}
            />
          )}
        </WhenLoaded>
      </View>
      <View style={[sheetStyles.footer, footerInset]}>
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
    </ToastProvider>
  );
};
