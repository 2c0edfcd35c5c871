import { Pressable, StyleSheet } from 'react-native';
import { open } from '@/base/routes/moves';
import { preload } from '@/base/routes/preload';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { palePressed } from '@/elements/palePressed';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

type Props = { title: string; url: string; cover_image?: string };

/** An article that has to do with the package. */
export const ArticleTile = ({ title, url, cover_image }: Props) => {
  const theme = useProductThemeVariant();
  return (
    <Pressable
      role="link"
      aria-label={title}
      style={palePressed(styles.tile)}
      onPressIn={() => preload('web_view_modal')}
      onPress={() => open('web_view_modal', { url })}
    >
      <LinearGradient colors={theme.relatedContentCardGradient} pointerEvents="none" style={styles.ground} />
      <Picture source={cover_image} fallback={null} style={styles.picture} />
      <Text text={title} size="sm" weight="medium" variant={theme.textPrimaryVariant} numberOfLines={2} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tile: { flexGrow: 1, gap: 14, paddingHorizontal: 14, paddingBottom: 16 },
  /** The picture stands out above it. */
  ground: { position: 'absolute', top: 14, bottom: 0, left: 0, right: 0, borderRadius: 8 },
  picture: {
    height: moderateScale(124),
    borderRadius: 8,
    backgroundColor: LightTheme.colors.fillQuinary,
    ...softShadow(8),
  },
});
