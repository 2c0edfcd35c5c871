import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import type { TextVariant } from '@/elements/colors/variantColor';
import type { TextSize, TextWeight } from '@/elements/fontStyles';
import { Heading } from '@/elements/Heading';
import { MarkedText } from '@/elements/MarkedText';
import { Marquee } from '@/elements/Marquee';
import { Text } from '@/elements/Text';
import { Sample } from '../Sample';

const SIZES: TextSize[] = ['xxxss', 'xxss', 'xss', 'xs', 'sm', 'base', 'lg', 'xl', 'xxl', 'xxxl', '2xxl'];
const WEIGHTS: TextWeight[] = [
  'thin',
  'extra-light',
  'light',
  'regular',
  'medium',
  'semibold',
  'bold',
  'extra-bold',
  'black',
];
const VARIANTS: TextVariant[] = ['primary', 'secondary', 'brand', 'weak', 'error', 'success', 'warning', 'lightblue'];

export const TextSection = () => {
  const { i18n } = useI18n();
  const words = i18n.t('texts.no_content');
  return (
    <>
      <Sample name="sizes">
        {SIZES.map((size) => (
          <Text key={size} size={size} numberOfLines={2} text={`${size} ${words}`} />
        ))}
      </Sample>
      <Sample name="weights">
        {WEIGHTS.map((weight) => (
          <Text key={weight} weight={weight} size="lg" text={`${weight} ${words}`} />
        ))}
      </Sample>
      <Sample name="secondary face">
        <Text font="secondary" weight="semibold" size="xl" text={words} />
      </Sample>
      <Sample name="variants">
        {VARIANTS.map((variant) => (
          <Text key={variant} variant={variant} text={`${variant} ${words}`} />
        ))}
      </Sample>
      <Sample name="Heading, Bullet, MarkedText">
        <Heading text={words} />
        <Bullet text={i18n.t('texts.not_found_search_text')} />
        <MarkedText text={words} typed={words.slice(0, 5)} />
      </Sample>
      <Sample name="Marquee">
        <Marquee gap={24}>
          <Text text={`${words} `.repeat(8)} />
        </Marquee>
      </Sample>
      <Sample name="Thai, English, numbers">
        <Text size="xl">ตรวจสุขภาพประจำปี ที่กรุงเทพฯ ฿1,290.00 Annual check-up 24/7</Text>
      </Sample>
    </>
  );
};
