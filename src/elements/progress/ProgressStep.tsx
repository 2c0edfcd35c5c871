import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { disc } from '../shapes';
import { colors } from '../theme';

const VARIANTS = {
  primary: { color: colors.fillBrand, idle: undefined },
  warning: { color: colors.fillWarning, idle: undefined },
  default: { color: colors.iconSecondary, idle: colors.fillPrimary },
};

type Props = {
  /** "done", "pending" or "init"; an order item's status. */
  icon?: string | null;
  variant?: keyof typeof VARIANTS;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const ProgressStep = ({ icon, variant = 'primary', style, children }: Props) => {
  const { color, idle } = VARIANTS[variant];
  const isActive = icon && icon !== 'init';
  return (
    <View style={[styles.container, style]}>
      <View style={[styles.circle, { borderColor: color, backgroundColor: isActive ? color : idle }]}>
        {icon === 'done' && <Icon name="checkmark" size={8} variant="light" />}
        {icon === 'pending' && <Icon name="more" size={8} variant="light" />}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { alignItems: 'center', overflow: 'hidden', backgroundColor: colors.fillPrimary },
  circle: { ...disc(14), borderWidth: 1 },
});
