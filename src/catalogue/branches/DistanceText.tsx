import type { Distance } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Text, type TextProps } from '@/elements/Text';

/** Writes how far it is from here. Without a position the marketplace says 0, or "0.0": that is nothing to tell. */
export const useFormatDistance = () => {
  const { i18n } = useI18n();
  return (distance: Distance | undefined, isZeroKnown = false) =>
    distance !== undefined && distance !== '' && (isZeroKnown || Number(distance) !== 0)
      ? `${distance} ${i18n.t('texts.km')}`
      : undefined;
};

type Props = Omit<TextProps, 'text'> & {
  distance?: Distance;
  /** On a product's card 0 is next door: it has no distance while the position isn't known. */
  isZeroKnown?: boolean;
};

export const DistanceText = ({ distance, isZeroKnown, ...rest }: Props) => {
  const text = useFormatDistance()(distance, isZeroKnown);
  return text && <Text text={text} numberOfLines={1} style={{ flexShrink: 0 }} {...rest} />;
};
