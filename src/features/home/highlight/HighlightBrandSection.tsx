/*
 * Draws a block with the logo and description on top and a row of selling points below. The
 * template's dark colour fills the block and the small discs and colours the points' texts, while
 * its regular colour lies behind each point. Where a colour is missing, the helper returns
 * `undefined` and the stylesheet's colour stays.
 */
import { StyleSheet, View } from 'react-native';
import type { HighlightTemplateSchema } from '@/api/highlights/schemas';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { Logo } from '@/elements/pictures/Logo';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { backgroundStyle, textColorStyle } from './colors';

/**
 * Icons go by position, not by content. The type admits `undefined` because there may be more
 * points than icons.
 */
const ICONS: (IconName | undefined)[] = ['installment', 'bill', 'thumbUp'];

/** The shop's own logo, description and selling points. */
export const HighlightBrandSection = ({ template }: { template: Partial<HighlightTemplateSchema> }) => {
  const { brand_description, brand_selling_points, primary_dark_color, primary_regular_color } = template;
  // Only missing values or an empty description count here: an empty list of points is truthy, so
  // the block is then still drawn with its logo.
  if (!brand_description && !brand_selling_points) return null;
  const dark = backgroundStyle(primary_dark_color);
  return (
    <View style={[styles.block, dark]}>
      <View style={styles.brand}>
        <View style={styles.logo}>
          <Logo />
        </View>
        {brand_description ? (
          <Text text={brand_description} size="lg" weight="semibold" variant="light" style={styles.shrinking} />
        ) : null}
      </View>
      <View style={styles.points}>
        {brand_selling_points?.map((point, index) => {
          // The fourth point has index 3 and gets no icon; its disc is drawn empty.
          const icon = ICONS[index];
          // The background is a view of its own, so that its opacity of 0.8 doesn't fade the text
          // and the disc. It comes first in order to lie beneath them.
          return (
            <View key={point} style={styles.point}>
              <View style={[styles.background, backgroundStyle(primary_regular_color)]} />
              <View style={[styles.circle, dark]}>{icon && <Icon name={icon} size={11} variant="light" />}</View>
              <Text text={point} size="xs" style={[styles.shrinking, textColorStyle(primary_dark_color)]} />
            </View>
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    justifyContent: 'center',
    gap: 14,
    minHeight: moderateScale(125),
    marginTop: 20,
    paddingVertical: 16,
    paddingHorizontal: 12,
    backgroundColor: colors.fillNavy,
  },
  brand: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  logo: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 50, backgroundColor: colors.fillLight },
  shrinking: { flexShrink: 1 },
  points: { flexDirection: 'row', gap: 6 },
  point: { flex: 1, gap: 6, padding: 8, borderRadius: 8, overflow: 'hidden' },
  background: { ...StyleSheet.absoluteFill, backgroundColor: colors.fillSecondary, opacity: 0.8 },
  circle: { ...disc(20), backgroundColor: colors.fillNavy },
});
