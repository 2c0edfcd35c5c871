import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useI18n } from '@/base/texts/useI18n';
import type { TextSize } from '@/elements/fontStyles';
import { Picture } from '@/elements/Picture';
import { SvgGradient } from '@/elements/pictures/SvgGradient';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** The frame around the picture, by the package's visual type. */
const FRAMES = {
  Campaign: { label: 'texts.campaign', back: '#FF9812', from: '#FF5D12', to: '#FF9913', border: '#FF9812' },
  Exclusive: { label: 'texts.exclusive', back: '#34BFFF', from: '#338BFF', to: '#34BFFF', border: '#34a5ff' },
  'One Price': { label: 'texts.one_price', back: '#FDD68B', from: '#FFC35C', to: '#E59731', border: '#f1ac46' },
} as const;

type FrameType = keyof typeof FRAMES;

const isFramed = (type: string | undefined): type is FrameType => type !== undefined && type in FRAMES;

/** Two curved bands over the lower third of the picture. */
const Frame = ({ type, radius }: { type: FrameType; radius: number }) => {
  const { back, from, to, border } = FRAMES[type];
  // Unique, as a browser resolves a shared id to the first card on the page, even if that card is hidden.
  const gradient = useId();
  return (
    <>
      <Svg width="100%" height="100%" viewBox="0 0 80 80" preserveAspectRatio="none" fill="none" aria-hidden>
        <SvgGradient id={gradient} from={from} to={to} way="right" />
        <Path
          d="M.9 51.2C14 58 26 61.3 40 61.3S66 58 79.1 51.2v19.7a8.2 8.2 0 0 1-8.2 8.2H9.1a8.2 8.2 0 0 1-8.2-8.2z"
          fill={back}
          opacity={0.7}
        />
        <Path d="M0 56.6C14 60.4 26 62.1 40 62.1s26-1.7 40-5.5V80H0z" fill={`url(#${gradient})`} />
      </Svg>
      <View style={[StyleSheet.absoluteFill, { borderWidth: 1, borderColor: border, borderRadius: radius }]} />
    </>
  );
};

type Props = {
  image?: string;
  width?: number;
  height?: number;
  radius?: number;
  /** The package's visual type. */
  type?: string;
  typeTextVisible?: boolean;
  textSize?: TextSize;
  /** `false`: the package is no longer for sale. */
  visible?: boolean;
  /** Badges on the picture. */
  children?: ReactNode;
};

export const ProductImageCard = ({
  image,
  width = 90,
  height = 90,
  radius = 10,
  type,
  typeTextVisible = true,
  textSize = 'xxss',
  visible,
  children,
}: Props) => {
  const { i18n } = useI18n();
  const isGone = visible === false;
  return (
    <View style={[styles.card, { width, height, borderRadius: radius, ...softShadow(radius) }]}>
      <Picture source={image} style={[StyleSheet.absoluteFill, { borderRadius: radius }, isGone && styles.faded]} />
      {isFramed(type) && (
        <View style={[styles.overlay, { borderRadius: radius }, isGone && styles.faded]}>
          <Frame type={type} radius={radius} />
          <Text
            text={typeTextVisible ? i18n.t(FRAMES[type].label) : ''}
            size={textSize}
            variant="light"
            numberOfLines={1}
            textAlign="center"
            style={styles.label}
          />
        </View>
      )}
      {isGone && (
        <View style={[styles.overlay, { borderRadius: radius }]}>
          <Text
            text={i18n.t('texts.not_for_sale')}
            size="xs"
            variant="light"
            textAlign="center"
            style={styles.notForSale}
          />
        </View>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { backgroundColor: colors.fillPrimary },
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  label: { position: 'absolute', left: 0, right: 0, bottom: 2 },
  faded: { opacity: 0.4 },
  notForSale: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 4,
    backgroundColor: colors.glassDark,
  },
});
