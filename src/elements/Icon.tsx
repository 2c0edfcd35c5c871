import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { type IconVariant, variantColor } from './colors/variantColor';
import type { IconName } from './iconNames';
import type { Drawing, DrawingProps } from './icons/drawings';
import { IconLabelContext } from './icons/IconLabelContext';
import { iconDrawings } from './icons/iconDrawings';

type IconProps = DrawingProps & {
  name: IconName;
  /** An icon colour: "brand" for `iconBrand`. */
  variant?: IconVariant;
  containerStyle?: StyleProp<ViewStyle>;
};

export const Icon = ({
  name,
  size = 20,
  variant = 'primary',
  color,
  containerStyle,
  pointerEvents,
  ...rest
}: IconProps) => {
  const { i18n } = useI18n();
  const label = use(IconLabelContext) && i18n.t(`icons.${name}`);
  const Drawn: Drawing | undefined = iconDrawings[name];
  if (!Drawn) return null;

  const look = {
    ...(label && { role: 'img' as const, 'aria-label': label, accessibilityLabel: label }),
    ...rest,
    size,
    color: color ?? variantColor('icon', variant),
  };
  if (!containerStyle) return <Drawn {...look} pointerEvents={pointerEvents} />;
  return (
    <View style={containerStyle} pointerEvents={pointerEvents}>
      <Drawn {...look} />
    </View>
  );
};
