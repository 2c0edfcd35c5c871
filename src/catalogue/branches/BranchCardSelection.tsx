import { Pressable, StyleSheet, View } from 'react-native';
import type { BranchesAttributesSchema } from '@/api/branches/schemas';
import { ChosenCorner } from '@/elements/ChosenCorner';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { BranchImageCard } from './BranchImageCard';
import { useFormatDistance } from './DistanceText';
import { hasPosition, openMap } from './openMap';

type Props = {
  id: number;
  branch: Pick<BranchesAttributesSchema, 'name' | 'address' | 'distance' | 'location_photo' | 'lat' | 'lng'>;
  imageSize?: number;
  index: number;
  isSelected: boolean;
  /** Shows in the corner whether the branch is selected. */
  hasMark: boolean;
  onSelect: (branch: { id: number }) => void;
};

/** A branch as a radio option. A press on its address opens the map. */
export const BranchCardSelection = ({ id, branch, imageSize = 82, index, isSelected, hasMark, onSelect }: Props) => {
  const { name, address, distance, location_photo } = branch;
  const formattedDistance = useFormatDistance()(distance);
  const line = { borderColor: isSelected ? colors.fillBrand : colors.fillLight };

  const press = () => {
    haptics.selectionChange();
    onSelect({ id });
  };

  const addressText = address && (
    <Text text={address} size="xs" variant="secondary" numberOfLines={2} style={styles.shrinking} />
  );

  return (
    <View style={[styles.card, line, index === 0 && styles.first]}>
      <View style={[styles.inner, line]}>
        <Pressable role="radio" aria-checked={isSelected} style={styles.main} onPress={press}>
          <View style={styles.row}>
            <View style={styles.column}>
              <Text text={name} size="xl" weight="semibold" numberOfLines={2} style={styles.name} />
              {formattedDistance && (
                <View style={styles.distance}>
                  <Icon name="markerPin" size={15} />
                  <Text text={formattedDistance} weight="semibold" numberOfLines={1} />
                </View>
              )}
            </View>
            <BranchImageCard image={location_photo} width={imageSize} height={imageSize} radius={0} />
          </View>
          {!hasPosition(branch) && addressText}
        </Pressable>
        {hasPosition(branch) && addressText && (
          <Pressable role="link" aria-label={address} style={styles.address} onPress={() => openMap(branch)}>
            {addressText}
            <Icon name="arrowRight" size={13} variant="secondary" />
          </Pressable>
        )}
      </View>
      {hasMark && <ChosenCorner isChosen={isSelected} />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginVertical: 6,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(8),
  },
  first: { marginTop: 12 },
  inner: { padding: 12, borderWidth: 1, borderRadius: 11 },
  main: { gap: 10 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, justifyContent: 'space-between', gap: 18 },
  name: { minHeight: moderateScale(51) },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 10 },
  shrinking: { flexShrink: 1 },
});
