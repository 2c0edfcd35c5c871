import { Pressable, StyleSheet, View } from 'react-native';
import type { OrderItemResponse } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { OrderProductAddonsList } from '../list/OrderProductAddonsList';

type Props = { item: OrderItemResponse['data']['attributes']; onPressGift: () => void };

/** The purchased package, and the free gift that came with it. */
export const BoughtPackage = ({ item, onPressGift }: Props) => {
  const { i18n } = useI18n();
  const { name, image, selected_package_addons: addons, freebie } = item;
  return (
    <View style={styles.card}>
      <LinearGradient
        colors={[colors.gradientPrimaryStart, colors.gradientPrimaryEnd]}
        style={[StyleSheet.absoluteFill, styles.background]}
      />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text text={name} size="lg" weight="semibold" />
          {addons && <OrderProductAddonsList text={addons} />}
        </View>
        <ProductImageCard image={image} width={43} height={43} radius={0} textSize="xs" />
      </View>
      {freebie && (
        <Pressable role="button" style={[styles.row, styles.gift]} onPress={onPressGift}>
          <Text text={`${i18n.t('freebie.freebie')} : ${freebie.name ?? ''}`} size="sm" style={styles.texts} />
          <Picture source={freebie.icon} fallback={null} contentFit="contain" style={styles.icon} />
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10, padding: 14 },
  background: { borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  gift: { minHeight: 44, paddingTop: 10, borderTopWidth: 1, borderColor: colors.borderDefault },
  icon: { width: moderateScale(40), height: moderateScale(26) },
});
