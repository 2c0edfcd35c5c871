import type { Distance } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Text, type TextProps } from '@/elements/Text';

/** Formats the distance from the user. 0 or "0.0" gives `undefined`: it means that their position is unknown. */
export const useFormatDistance = () => {
  const { i18n } = useI18n();
  return (distance: Distance | undefined, isZeroKnown = false) =>
    distance !== undefined && distance !== '' && (isZeroKnown || Number(distance) !== 0)
      ? `${distance} ${i18n.t('texts.km')}`
      : undefined;
};

type Props = Omit<TextProps, 'text'> & {
  distance?: Distance;
  /** For product cards: they have no distance while the position is unknown, so 0 really means next door. */
  isZeroKnown?: boolean;
};

export const DistanceText = ({ distance, isZeroKnown, ...rest }: Props) => {
  const text = useFormatDistance()(distance, isZeroKnown);
  return text && <Text text={text} numberOfLines={1} style={{ flexShrink: 0 }} {...rest} />;
};
