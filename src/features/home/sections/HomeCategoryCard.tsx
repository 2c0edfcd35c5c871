import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { CategoryPicture, hasCategoryPicture } from './categoryPictures';

/** Line breaks for long names: Thai has no spaces to break them at. */
const TWO_LINES: Record<string, string> = {
  แพ็กเกจความงาม: 'แพ็กเกจ\nความงาม',
  แพ็กเกจทำฟัน: 'แพ็กเกจ\nทำฟัน',
  เสริมสวยตามงบ: 'เสริมสวย\nตามงบ',
  'แพ็กเกจ สุขภาพ': 'แพ็กเกจ\nสุขภาพ',
  แพ็กเกจสุขภาพ: 'แพ็กเกจ\nสุขภาพ',
  'Pharmacy Chat': 'แชทกับ\nเภสัชกร',
};

export type HomeCategory = { id: number; name: string; slug?: string; icon?: string };

type Props = { category: HomeCategory; onPress: (category: HomeCategory) => void };

export const HomeCategoryCard = ({ category, onPress }: Props) => {
  const { name, slug, icon } = category;
  const lines = TWO_LINES[name] ?? name;
  const press = () => {
    if (slug) captureAnalyticsEvent(`home_screen_icon_click_main_nav_${slug.replaceAll('-', '_')}`);
    onPress(category);
  };
  return (
    <PageLink aria-label={lines.replace('\n', '')} style={styles.card} onPress={press}>
      <View style={styles.picture}>
        {slug && hasCategoryPicture(slug) ? (
          <CategoryPicture slug={slug} />
        ) : (
          <Picture source={icon} fallback={null} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <Text text={lines} size="xs" weight="medium" numberOfLines={2} textAlign="center" />
    </PageLink>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', gap: 4 },
  // Shrinks if the shop sends more categories than fit.
  picture: { width: '100%', maxWidth: moderateScale(56), aspectRatio: 56 / 58, marginTop: -4 },
});
