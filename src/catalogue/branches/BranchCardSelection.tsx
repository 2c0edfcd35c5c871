import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { BranchesAttributesSchema } from '@/api/branches/schemas';
import type { TextSize } from '@/elements/fontStyles';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { BranchImageCard } from './BranchImageCard';
import { DistanceText } from './DistanceText';
import { openBranch } from './openBranch';
import { hasPosition, openMap } from './openMap';

export const LIST_IMAGE_SIZE = 82;

const { fillLight, fillBrand, borderDefault, gradientBrandStart, gradientBrandEnd } = LightTheme.colors;

const LOOKS = {
  primary: { title: 'primary', address: 'secondary', distance: 'primary', arrow: 'secondary' },
  qx_care: { title: 'light', address: 'quinary', distance: 'light', arrow: 'light' },
} as const;

type Props = {
  id: number;
  branch: Pick<BranchesAttributesSchema, 'name' | 'address' | 'distance' | 'location_photo' | 'lat' | 'lng'>;
  imageSize?: number;
  index?: number;
  /** Without it a press opens the branch's page. */
  onSelectBranch?: (branch: { id: number }) => void;
  selectedBranchId?: number;
  selectionInnActiveCheckboxes?: boolean;
  skipNavigation?: boolean;
  textStyle?: StyleProp<TextStyle>;
  textSize?: TextSize;
  numberOfTitleLines?: number;
  infoContainerGap?: number;
  variant?: keyof typeof LOOKS;
  style?: StyleProp<ViewStyle>;
};

/** A branch to choose. Its address leads to the map. */
export const BranchCardSelection = ({
  id,
  branch,
  imageSize,
  index,
  onSelectBranch,
  selectedBranchId,
  selectionInnActiveCheckboxes = true,
  skipNavigation,
  textStyle,
  textSize = 'xl',
  numberOfTitleLines = 2,
  infoContainerGap = 18,
  variant = 'primary',
  style,
}: Props) => {
  const look = LOOKS[variant];
  const { name, address, distance, location_photo } = branch;
  const isSelected = selectedBranchId === id;
  const side = imageSize || LIST_IMAGE_SIZE;
  const line = { borderColor: isSelected ? fillBrand : fillLight };

  const press = () => {
    if (onSelectBranch) {
      haptics.selectionChange();
      onSelectBranch({ id });
    } else {
      haptics.softTap();
      openBranch(id, skipNavigation);
    }
  };

  const where = address && (
    <Text text={address} size="xs" variant={look.address} numberOfLines={2} style={styles.shrinking} />
  );

  return (
    <View style={[styles.card, line, index === 0 && styles.first, style]}>
      <View style={[styles.inner, line]}>
        <Pressable
          role={onSelectBranch ? 'radio' : 'link'}
          aria-checked={onSelectBranch && isSelected}
          aria-label={name}
          style={styles.main}
          onPress={press}
        >
          <View style={styles.row}>
            <View style={[styles.column, { gap: infoContainerGap }]}>
              <Text
                text={name}
                size={textSize}
                weight="semibold"
                variant={look.title}
                lineHeight="none"
                numberOfLines={numberOfTitleLines}
                style={textStyle}
              />
              {Boolean(distance) && (
                <View style={styles.distance}>
                  <Icon name="markerPin" size={15} variant={look.distance} />
                  <DistanceText distance={distance} weight="semibold" variant={look.distance} />
                </View>
              )}
            </View>
            <BranchImageCard image={location_photo} width={side} height={side} radius={0} />
          </View>
          {!hasPosition(branch) && where}
        </Pressable>
        {hasPosition(branch) && where && (
          <Pressable role="link" aria-label={address} style={styles.address} onPress={() => openMap(branch)}>
            {where}
            <Icon name="arrowRight" size={13} variant={look.arrow} />
          </Pressable>
        )}
      </View>
      {onSelectBranch && selectionInnActiveCheckboxes && (
        <LinearGradient
          colors={isSelected ? [gradientBrandStart, gradientBrandEnd] : [borderDefault, borderDefault]}
          locations={[0.0757, 1]}
          useAngle
          angle={-90}
          pointerEvents="none"
          style={styles.corner}
        >
          <Icon name="checkmark" size={9} variant="light" />
        </LinearGradient>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginVertical: 6,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: fillLight,
    ...softShadow(8),
  },
  first: { marginTop: 12 },
  inner: { padding: 12, borderWidth: 1, borderRadius: 11 },
  main: { gap: 10 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, justifyContent: 'space-between' },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 10 },
  shrinking: { flexShrink: 1 },
  corner: {
    position: 'absolute',
    top: -1,
    right: -1,
    width: 22,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 10,
  },
});
