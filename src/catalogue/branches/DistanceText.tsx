import type { Distance } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Text, type TextProps } from '@/elements/Text';

type Props = Omit<TextProps, 'text'> & { distance?: Distance };

/** How far it is from here, when that is known. */
export const DistanceText = ({ distance, ...rest }: Props) => {
  const { i18n } = useI18n();
  return (
    Boolean(distance) && (
      <Text text={`${distance} ${i18n.t('texts.km')}`} numberOfLines={1} style={{ flexShrink: 0 }} {...rest} />
    )
  );
};
