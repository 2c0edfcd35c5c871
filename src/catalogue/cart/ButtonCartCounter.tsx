import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BrandGradient } from '@/elements/BrandGradient';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { showAlert } from '@/platform/alerts/showAlert';
import { formatNumber } from '../createNumberFormatter';

type Props = {
  /** The package's name, for screen readers. */
  name?: string;
  count?: number;
  onPressDecrease: () => void;
  onPressIncrease: () => void;
  disabled?: boolean;
  disablePlusButton?: boolean;
  hideButtons?: boolean;
  loading?: boolean;
  size?: 'base' | 'sm';
};

/** How many of a package are in the cart. Asks before the last one is removed. */
export const ButtonCartCounter = ({
  name,
  count,
  onPressDecrease,
  onPressIncrease,
  disabled = false,
  disablePlusButton = false,
  hideButtons = false,
  loading = false,
  size = 'base',
}: Props) => {
  const { i18n } = useI18n();
  const isSmall = size === 'sm';
  const labelOf = (act: string) => (name ? `${act}: ${name}` : act);
  const face = [styles.face, isSmall && styles.small];

  const decrease = () => {
    if (Number(count) > 1) return onPressDecrease();
    showAlert(i18n.t('texts.confirm_delete_cart_item'), '', [
      { text: i18n.t('buttons.yes'), style: 'destructive', onPress: onPressDecrease },
      { text: i18n.t('buttons.no'), style: 'cancel' },
    ]);
  };

  return (
    <View style={styles.row}>
      {!hideButtons && (
        <Pressable
          role="button"
          aria-label={labelOf(i18n.t('buttons.take_one'))}
          disabled={disabled}
          style={styles.touch}
          onPress={decrease}
        >
          <HitSlop />
          <View style={[face, styles.minus]}>
            <Icon name="minus" size={12} variant="brand" />
          </View>
        </Pressable>
      )}
      <Text
        text={formatNumber(count)}
        weight="medium"
        size={isSmall ? 'base' : 'xl'}
        style={isSmall && styles.lifted}
      />
      {!hideButtons && (
        <Pressable
          role="button"
          aria-label={labelOf(i18n.t('buttons.add_one'))}
          disabled={disabled || disablePlusButton}
          style={[styles.touch, disablePlusButton && styles.faint]}
          onPress={onPressIncrease}
        >
          <HitSlop />
          <View style={[face, styles.plus]}>
            <BrandGradient style={styles.gradient}>
              <Icon name="plus" size={12} variant="light" />
            </BrandGradient>
          </View>
        </Pressable>
      )}
      {loading && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Loader />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, top: 2 },
  touch: { zIndex: 1, width: 23, height: 23, alignItems: 'center', justifyContent: 'center' },
  face: { ...disc(22), overflow: 'hidden', borderWidth: 1, borderColor: colors.borderBrand },
  small: { width: 19, height: 19 },
  minus: { backgroundColor: colors.fillLight },
  plus: { backgroundColor: colors.fillBrand },
  gradient: {
    position: 'absolute',
    top: -1,
    right: -1,
    bottom: -1,
    left: -1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lifted: { top: -1 },
  faint: { opacity: 0.1 },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.glassLight },
});
