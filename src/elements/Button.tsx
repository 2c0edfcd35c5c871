import { Children, isValidElement, type ReactNode, type Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { preloadRoute } from '@/base/routes/preloadRoute';
import type { RouteName } from '@/base/routes/RootRoutes';
import { type ButtonLook, type ButtonVariant, buttonLooks } from './buttonLooks';
import type { TextSize, TextWeight } from './fontStyles';
import { HitSlop } from './HitSlop';
import { heavyShadow } from './heavyShadow';
import { IconLabelContext } from './icons/IconLabelContext';
import { LinearGradient } from './LinearGradient';
import { Loader } from './Loader';
import { moderateScale } from './scaling';
import { Text, type TextProps } from './Text';
import { colors } from './theme';

const HEIGHTS = {
  xxs: moderateScale(22),
  xs: moderateScale(25),
  sm: moderateScale(34),
  base: moderateScale(40),
  lg: moderateScale(44),
};

type ButtonSize = keyof typeof HEIGHTS;

export type ButtonProps = Omit<TouchableOpacityProps, 'children' | 'style'> & {
  text?: string;
  /** Drawn in place of the label. */
  children?: ReactNode;
  before?: ReactNode;
  after?: ReactNode;
  variant?: ButtonVariant;
  size?: ButtonSize;
  textSize?: TextSize;
  textWeight?: TextWeight;
  textNumberOfLines?: number;
  textStyle?: TextProps['style'];
  /** Shows a spinner over the label. Set `disabled` too if a second press must not count. */
  loading?: boolean;
  fullWidth?: boolean;
  rounded?: boolean;
  compactHorizontal?: boolean;
  compactVertical?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
  /** The page that the button opens: its code starts to load when the finger comes down. */
  to?: RouteName;
  style?: StyleProp<ViewStyle>;
  styleContainer?: StyleProp<ViewStyle>;
  /** Border radii for both the button and its gradient, as split buttons need them. */
  customBorders?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

const shadowOf = (shadow: ButtonLook['shadow'], rounded: boolean) => {
  if (!shadow) return undefined;
  if (shadow === 'soft') return heavyShadow({ blur: rounded ? 50 : 0, y: 2 });
  return heavyShadow({ blur: 4, y: 1, opacity: 0.4, color: colors[shadow] as string });
};

const DIMMED = 0.32;

const hasWords = (content: ReactNode) =>
  Children.toArray(content).some((child) => (isValidElement(child) ? child.type === Text : true));

export const Button = ({
  text = '',
  children,
  before,
  after,
  variant = 'brand',
  size = 'base',
  textSize = 'base',
  textWeight = 'medium',
  textNumberOfLines = 1,
  textStyle,
  disabled = false,
  loading,
  fullWidth = true,
  rounded = true,
  compactHorizontal = false,
  compactVertical = false,
  justifyContent = 'center',
  to,
  style,
  styleContainer,
  customBorders,
  ...rest
}: ButtonProps) => {
  const look: ButtonLook = buttonLooks[variant] ?? buttonLooks.transparent;
  const dims = disabled ? look.dims : undefined;
  const corners = rounded ? styles.rounded : undefined;
  const isNamedByIcon = !rest['aria-label'] && !(children ? hasWords(children) : text);
  const isDiscover = variant === 'discover';
  // On a phone, screen readers go on reading "busy" in place of the text until a label replaces it.
  const label = rest['aria-label'] ?? (loading === undefined || children ? undefined : text);

  return (
    <TouchableOpacity
      // On the phone a touchable ignores `role`.
      accessibilityRole="button"
      activeOpacity={0.7}
      onPressIn={to && (() => preloadRoute(to))}
      {...rest}
      disabled={disabled}
      aria-label={label}
      aria-busy={label ? loading : undefined}
      style={[
        shadowOf(look.shadow, rounded),
        look.border && { borderWidth: 1, borderColor: colors[look.border] as string },
        {
          height: compactVertical ? undefined : HEIGHTS[size],
          backgroundColor: look.fill && (colors[look.fill] as string),
          width: fullWidth ? '100%' : undefined,
          paddingHorizontal: compactHorizontal ? 0 : 16,
          justifyContent,
        },
        corners,
        style,
        customBorders,
      ]}
    >
      {look.gradient && (
        <LinearGradient
          colors={[colors[`gradient${look.gradient}Start`], colors[`gradient${look.gradient}End`]]}
          locations={isDiscover ? [0.0322, 0.9916] : [0.0757, 1]}
          angle={isDiscover ? 90 : -90}
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, corners, dims === 'gradient' && styles.dimmed, customBorders]}
        />
      )}
      {compactVertical && <HitSlop />}
      <View style={[styles.row, !compactVertical && styles.filling, styleContainer]}>
        <IconLabelContext value={isNamedByIcon}>
          {before}
          {children ?? (
            <Text
              text={text}
              size={textSize}
              weight={textWeight}
              numberOfLines={textNumberOfLines}
              variant={look.label}
              style={[styles.label, dims === 'label' && styles.dimmed, textStyle]}
            />
          )}
          {after}
        </IconLabelContext>
      </View>
      {loading && <Loader style={[StyleSheet.absoluteFill, styles.veil, corners, customBorders]} />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  // Only for buttons with a fixed height: on the phone it would stretch all others over the page.
  filling: { flexGrow: 1 },
  label: { flexShrink: 1 },
  rounded: { borderRadius: 50 },
  dimmed: { opacity: DIMMED },
  veil: { backgroundColor: colors.glassLight },
});
