import { Pressable, StyleSheet, View } from 'react-native';
import type { BranchesAttributesSchema } from '@/api/branches/schemas';
import { CircleIcon } from '@/elements/CircleIcon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { DistanceText } from '../branches/DistanceText';
import { hasPosition, openMap } from '../branches/openMap';

type Props = {
  branch: Partial<Pick<BranchesAttributesSchema, 'name' | 'address' | 'distance' | 'lat' | 'lng'>>;
  /** Without it the branch can't be changed, and a press shows it on the map. */
  onPressChange?: () => void;
};

/** The branch where the appointment takes place. */
export const ReservationSelectedBranch = ({ branch, onPressChange }: Props) => {
  const { name, address, distance } = branch;
  const isOnMap = !onPressChange && hasPosition(branch);
  const press = onPressChange ?? (isOnMap ? () => openMap(branch) : undefined);
  return (
    <Pressable
      role={isOnMap ? 'link' : 'button'}
      disabled={!press}
      style={[styles.row, !onPressChange && styles.settled]}
      onPress={press}
    >
      <View style={styles.column}>
        <Text text={name} weight="semibold" numberOfLines={1} />
        {Boolean(distance || address) && (
          <View style={styles.line}>
            <DistanceText distance={distance} size="sm" />
            {address && <Text text={address} size="sm" variant="secondary" numberOfLines={1} style={styles.address} />}
          </View>
        )}
      </View>
      {press && <CircleIcon name="arrowStrokeRight" iconSize={9} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 59,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  settled: { backgroundColor: colors.fillNeutral },
  column: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', gap: 6 },
  address: { flex: 1 },
});
