import { Pressable, StyleSheet, View } from 'react-native';
import type { BranchesAttributesSchema } from '@/api/branches/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { BranchImageCard } from '@/catalogue/branches/BranchImageCard';
import { useFormatDistance } from '@/catalogue/branches/DistanceText';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  branch: Pick<BranchesAttributesSchema, 'name' | 'address' | 'distance' | 'location_photo'>;
  side: number;
  /** Draws the name like the text around it. */
  isPlain?: boolean;
  onPressChange?: () => void;
  disabled?: boolean;
};

/** The branch where the user is about to pay. */
export const BranchCardLocation = ({ branch, side, isPlain = false, onPressChange, disabled }: Props) => {
  const { i18n } = useI18n();
  const { name, address, distance, location_photo } = branch;
  const distanceText = useFormatDistance()(distance);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.column}>
          <Text
            text={name}
            size={isPlain ? 'base' : 'xl'}
            weight={isPlain ? 'regular' : 'semibold'}
            numberOfLines={2}
          />
          <View style={styles.line}>
            {distanceText && (
              <View style={styles.distance}>
                <Icon name="markerPin" size={15} />
                <Text text={distanceText} numberOfLines={1} />
              </View>
            )}
            {distanceText && onPressChange && <View style={styles.divider} />}
            {onPressChange && (
              <Pressable role="button" disabled={disabled} style={styles.change} onPress={onPressChange}>
                <HitSlop />
                <Text text={i18n.t('buttons.change')} variant="brand" />
                <Icon name="arrowRight" size={13} variant="brand" />
              </Pressable>
            )}
          </View>
        </View>
        <BranchImageCard image={location_photo} width={side} height={side} />
      </View>
      {address && <Text text={address} size="xs" variant="secondary" numberOfLines={2} style={styles.address} />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', gap: 11 },
  column: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  divider: { width: 1, height: 16, backgroundColor: colors.borderDefault },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
  address: { marginHorizontal: 4 },
});
