import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CartProductsDataSchema } from '@/api/cart/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { ButtonCartCounter } from '@/catalogue/cart/ButtonCartCounter';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { Deposit } from '@/catalogue/Deposit';
import { Price } from '@/catalogue/Price';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { ProgressBadge } from '@/catalogue/products/ProgressBadge';
import { openPackage } from '@/catalogue/redirects';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { BranchRow } from './BranchRow';
import { CartCheckbox } from './CartCheckbox';
import type { CartEdits } from './useCartEdits';

const SIDE = moderateScale(83, 1);

type Line = CartProductsDataSchema;

const LinePrice = ({ price, price_with_rebate: reduced, deposit_fee }: Line['attributes']) => {
  if (deposit_fee === undefined) {
    return price ? (
      <View style={styles.prices}>
        <Price price={reduced || price} priceSize="lg" />
        {Boolean(reduced) && <Price price={price} variant="old" inlinePriceCurrency />}
      </View>
    ) : null;
  }
  return (
    <View>
      <Deposit fee={deposit_fee} priceSize="lg" variant="primary" />
      {Boolean(price) && <Price price={reduced || price} inlinePriceCurrency />}
    </View>
  );
};

type Props = {
  line: Line;
  isTemporary: boolean;
  isPending: boolean;
  edits: CartEdits;
  onPressBranch: () => void;
  onPressAddons: () => void;
};

/** One package in the cart: its add-ons, price, count and branch. */
export const CartLine = ({ line, isTemporary, isPending, edits, onPressBranch, onPressAddons }: Props) => {
  const { i18n } = useI18n();
  const [isCounting, setCounting] = useState(false);
  const { id, attributes } = line;
  const { name, image, visible, selected, count, selected_package_addons: addons, unit, redirect } = attributes;
  const { qr_payment_discount: saving, call_to_actions } = attributes;
  const isGone = visible === false;
  const canChangeAddons = !isGone && Boolean(attributes.selected_package_addon_ids);

  const openPage = () => openPackage({ id: Number(id), redirect });

  const change = async (act: (id: string) => Promise<unknown>) => {
    setCounting(true);
    await act(id);
    setCounting(false);
  };

  return (
    <View style={styles.line}>
      {!isTemporary && (
        <View style={styles.tick}>
          <CartCheckbox
            isOn={selected && !isGone}
            disabled={isGone || isPending}
            label={name}
            onPress={() => edits.tickPackage(id, !selected)}
          />
        </View>
      )}
      <View style={styles.content}>
        <View style={styles.row}>
          <Pressable aria-hidden focusable={false} disabled={isGone} onPress={openPage}>
            <ProductImageCard
              image={image}
              width={SIDE}
              height={SIDE}
              radius={0}
              type={attributes.visual_type}
              visible={visible}
            />
          </Pressable>
          <View style={styles.column}>
            <Pressable
              role="link"
              aria-label={isGone ? `${name}: ${i18n.t('texts.not_for_sale')}` : name}
              disabled={isGone}
              style={styles.name}
              onPress={openPage}
            >
              <Text text={name} weight="medium" variant={isGone ? 'quinary' : 'primary'} numberOfLines={3} />
            </Pressable>
            {addons && (
              <Pressable role="button" disabled={!canChangeAddons} style={styles.addons} onPress={onPressAddons}>
                <HitSlop />
                <Text text={addons} size="xs" variant="secondary" numberOfLines={2} style={styles.shrinking} />
                <Icon name="arrowStrokeBottom" size={10} variant="secondary" />
              </Pressable>
            )}
            <View style={styles.bottom}>
              <View style={styles.shrinking}>
                <LinePrice {...attributes} />
                {unit && <Text text={unit} size="xs" variant="error" numberOfLines={1} />}
              </View>
              <ButtonCartCounter
                name={name}
                size="sm"
                count={count}
                disabled={isPending || isCounting}
                disablePlusButton={!visible}
                hideButtons={isTemporary}
                loading={isCounting}
                onPressIncrease={() => change(edits.increase)}
                onPressDecrease={() => change(edits.decrease)}
              />
            </View>
          </View>
        </View>
        {call_to_actions?.secondary?.action_type === 'qr_prompt_pay' && Number(saving) > 0 && (
          <Text text={i18n.t('texts.qr_code_can_save', { number: formatNumber(saving) })} size="xs" variant="error" />
        )}
        <ProgressBadge
          remainingPercentage={attributes.remaining_inventory_percentage}
          endDate={attributes.discount_end_date}
        />
        {visible && <BranchRow branch={attributes.selected_location} onPress={onPressBranch} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  tick: { width: 30, marginTop: moderateScale(34, 1) },
  content: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, justifyContent: 'space-between', gap: 4 },
  // Above the touch area of the add-ons.
  name: { zIndex: 1 },
  addons: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
});
