import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { RankMark } from './pictures/RankMark';
import { TopBrandPicture, TopProductPicture } from './pictures/topPictures';

const KINDS = {
  products: {
    page: 'product',
    title: 'texts.top_products',
    variant: 'prominence',
    colors: ['#FFE9B8', '#FFF7E5'],
    Drawing: TopProductPicture,
    width: moderateScale(262),
  },
  brands: {
    page: 'brand',
    title: 'texts.top_brands',
    variant: 'quaternary',
    colors: ['#C4DFFF', '#EFF6FF'],
    Drawing: TopBrandPicture,
    width: moderateScale(270),
  },
} as const;

type Item = { id: number; name: string; image?: string };

type RowProps = { item: Item; place: number; page: 'product' | 'brand'; onPress: () => void };

const Row = ({ item: { name, image }, place, page, onPress }: RowProps) => (
  <PageLink to={page} aria-label={name} style={styles.row} onPress={onPress}>
    <RankMark place={place} />
    {image !== undefined && (
      <View style={styles.frame}>
        <Picture source={image} contentFit="contain" style={styles.logo} />
      </View>
    )}
    <Text text={name} numberOfLines={1} style={styles.name} />
  </PageLink>
);

type Props = {
  kind: keyof typeof KINDS;
  /** `undefined` while they are loading. */
  items?: Item[];
  onPress: (id: number) => void;
};

/** The best sellers, in their order. */
export const TopList = ({ kind, items, onPress }: Props) => {
  const { i18n } = useI18n();
  const { page, title, variant, colors, Drawing, width } = KINDS[kind];
  if (items?.length === 0) return null;
  return (
    <View style={[styles.card, { width }]}>
      <LinearGradient colors={colors} angle={90} style={styles.head}>
        <Heading text={i18n.t(title)} weight="bold" variant={variant} numberOfLines={1} />
      </LinearGradient>
      <View style={styles.picture} pointerEvents="none">
        <Drawing />
      </View>
      {items ? (
        items.map((item, index) => (
          <Row key={`${item.id} ${index}`} item={item} place={index + 1} page={page} onPress={() => onPress(item.id)} />
        ))
      ) : (
        <Loader style={styles.loader} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: moderateScale(524),
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: colors.fillLight,
    ...softShadow(8),
  },
  head: {
    justifyContent: 'center',
    height: moderateScale(65),
    paddingLeft: 16,
    paddingRight: moderateScale(80),
    ...roundTop(16),
  },
  picture: { position: 'absolute', top: -moderateScale(14), right: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: moderateScale(45), paddingHorizontal: 12 },
  frame: { padding: 2, borderRadius: 6, borderWidth: 1, borderColor: colors.borderDefault },
  logo: { width: moderateScale(28), height: moderateScale(28) },
  name: { flex: 1 },
  loader: { flex: 1 },
});
