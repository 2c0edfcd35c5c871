import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { formatFailure } from '@/api/client/formatFailure';
import { useI18n } from '@/base/texts/useI18n';
import { addOneMore, takeOneOut } from '@/catalogue/cart/addPackage';
import { ButtonCartCounter } from '@/catalogue/cart/ButtonCartCounter';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { openPackage } from '@/catalogue/redirects';
import { trackProductPress } from '@/catalogue/trackProductPress';
import { useFormatCardLabel } from '@/catalogue/useFormatCardLabel';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import type { CartFlow, CartFlowState } from './createCartFlow';
import { SimilarPrices } from './SimilarPrices';

type Props = {
  item: ProductsDataSchema;
  flow: CartFlow;
  state: CartFlowState;
  /** Called just before the package's page opens. */
  onOpen: () => void;
};

/** A related package with a button for the cart. Once it has been added here, the button is a counter. */
export const SimilarProductCard = ({ item, flow, state, onOpen }: Props) => {
  const { i18n } = useI18n();
  const formatLabel = useFormatCardLabel();
  const { run, isBusy } = useOneAtATime();
  const toast = useToast();
  const visit = useVisit();
  const id = Number(item.id);
  const count = state.related[id] ?? 0;
  const { name, image, redirect, visual_type, visible } = item.attributes;
  const isGone = visible === false;

  const line = { id: state.cartId, package_id: item.id };

  /** A failure is only a toast: the user can press again. */
  const add = () =>
    flow.addRelated(id).catch((error) => {
      haptics.error();
      reportError(error);
      const words = formatFailure(error);
      if (words) visit.runWhenInFront(() => toast.show(words, { type: 'danger' }));
    });
  const addAnother = async () => {
    await addOneMore(line);
    flow.countRelated(id, 1);
  };
  const takeOne = async () => {
    await takeOneOut(line);
    flow.countRelated(id, -1);
  };

  const press = () => {
    onOpen();
    trackProductPress(id, item.attributes, { name: 'list_products_cart_modal' });
    openPackage({ id, redirect });
  };

  return (
    <View style={styles.card}>
      <Pressable
        role="link"
        aria-label={formatLabel([name], item.attributes)}
        disabled={isGone}
        style={styles.top}
        onPress={press}
      >
        <View style={styles.name}>
          <Text text={name} size="lg" weight="semibold" variant={isGone ? 'quinary' : 'primary'} numberOfLines={3} />
        </View>
        <ProductImageCard
          image={image}
          width={58}
          height={58}
          radius={0}
          type={visual_type}
          typeTextVisible={false}
          visible={visible}
        />
      </Pressable>
      <View style={[styles.bottom, isGone && styles.faded]}>
        <View aria-hidden style={styles.prices}>
          <SimilarPrices {...item.attributes} />
        </View>
        {count > 0 ? (
          <ButtonCartCounter
            name={name}
            count={count}
            disabled={isBusy}
            loading={isBusy}
            hideButtons={isGone}
            onPressIncrease={() => run(addAnother, 'repeatable')}
            // Taking out the last one turns the counter into the "add" button, which a second tap must not press.
            onPressDecrease={() => run(takeOne, count > 1 ? 'repeatable' : undefined)}
          />
        ) : (
          <Button
            aria-label={`${i18n.t('buttons.add_to_cart')}: ${name}`}
            compactHorizontal
            compactVertical
            fullWidth={false}
            disabled={isBusy}
            loading={isBusy}
            style={styles.add}
            onPress={() => run(add)}
          >
            <Icon name="cartStroke" size={14} variant="light" />
          </Button>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    paddingTop: 19,
    paddingRight: 16,
    paddingBottom: 14,
    paddingLeft: 14,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(12, 6),
  },
  top: { flexDirection: 'row', gap: 13 },
  name: { flex: 1, minHeight: 74 },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  prices: { flexShrink: 1, paddingRight: 8 },
  add: { width: 26, height: 26 },
  faded: { opacity: 0.4 },
});
