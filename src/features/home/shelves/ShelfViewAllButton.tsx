import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';

type Props = {
  /** "light": on a coloured background. */
  variant: 'light' | 'weak';
  /** "View all" by default. */
  text?: string;
  onPress: () => void;
};

/** The button to the right of a shelf's title. */
export const ShelfViewAllButton = ({ variant, text, onPress }: Props) => {
  const { i18n } = useI18n();
  return (
    <IconButton styleContainer={{ gap: 6 }} onPress={onPress}>
      <Text text={text || i18n.t('buttons.view_all')} variant={variant} weight="medium" numberOfLines={1} />
      <Icon name="arrowRightCircle" size={17} variant={variant === 'light' ? 'light' : 'brand'} />
    </IconButton>
  );
};
