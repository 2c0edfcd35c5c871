import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BranchesAttributesSchema } from '@/api/branches/schemas';
import { openRoute } from '@/base/routes/navigation';
import type { TextSize } from '@/elements/fontStyles';
import { PageLink } from '@/elements/PageLink';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useListing } from '../Listing';
import { useFormatCardLabel } from '../useFormatCardLabel';
import { BranchImageCard } from './BranchImageCard';
import { BranchProductCard } from './BranchProductCard';
import { DistanceText, useFormatDistance } from './DistanceText';
import { FeatureBadge } from './FeatureBadge';

type Branch = Pick<
  BranchesAttributesSchema,
  'name' | 'address' | 'distance' | 'location_photo' | 'brand_options' | 'package'
>;

type Props = {
  id: number;
  branch: Branch;
  imageWidth?: number;
  imageHeight?: number;
  maxBrandOptions?: number;
  /** The position in the list: the first card has more space above it. */
  index?: number;
  textSize?: TextSize;
  numberOfTitleLines?: number;
  infoContainerGap?: number;
  style?: StyleProp<ViewStyle>;
};

/** A branch in a list. Opens the branch's page, or the package that the branch is listed for. */
export const BranchCard = ({
  id,
  branch,
  imageWidth,
  imageHeight,
  maxBrandOptions,
  index,
  textSize = 'lg',
  numberOfTitleLines = 2,
  infoContainerGap = 18,
  style,
}: Props) => {
  const list = useListing();
  const formatLabel = useFormatCardLabel();
  const formatDistance = useFormatDistance();
  const { name, address, distance, location_photo, brand_options: options = [], package: product } = branch;

  const press = () => {
    list.leave();
    openRoute('branch', { screen: 'details', params: { id } });
  };

  return (
    <View style={[styles.card, index === 0 && styles.first, style]}>
      <PageLink aria-label={formatLabel([name, address, formatDistance(distance)])} style={styles.main} onPress={press}>
        <BranchImageCard image={location_photo} width={imageWidth} height={imageHeight} />
        <View style={styles.column}>
          <Text text={name} size={textSize} weight="medium" numberOfLines={numberOfTitleLines} />
          <View style={[styles.info, { gap: infoContainerGap }]}>
            <View style={styles.options}>
              {options.slice(0, maxBrandOptions || undefined).map((option) => (
                <FeatureBadge key={option.name} text={option.name} />
              ))}
            </View>
            {Boolean(address || distance) && (
              <View style={styles.address}>
                <Text text={address} size="xs" variant="secondary" numberOfLines={2} style={styles.shrinking} />
                <DistanceText distance={distance} size="xs" />
              </View>
            )}
          </View>
        </View>
      </PageLink>
      {product && (
        <BranchProductCard
          name={product.name}
          price={product.price}
          rebate={product.rebate}
          style={styles.product}
          onPress={() => list.choosePackage(product.id, product)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 8,
    padding: 10,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(8),
  },
  first: { marginTop: 16 },
  main: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 8 },
  info: { flex: 1, justifyContent: 'space-between' },
  options: { minHeight: 26, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  address: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  shrinking: { flexShrink: 1 },
  product: { marginTop: 10 },
});
