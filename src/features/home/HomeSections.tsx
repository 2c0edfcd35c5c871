import { StyleSheet, View } from 'react-native';
import type { AppHomeScreenSchema } from '@/api/home/schemas';
import { SingleBannerCarousel } from '@/catalogue/banners/SingleBannerCarousel';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { HomeSearchSuggestion } from './header/HomeSearchSuggestion';
import { HomeCategoriesVerticalList } from './sections/HomeCategoriesVerticalList';

type Props = { screen?: AppHomeScreenSchema };

/** What the shop puts above its feed, in this order. */
export const HomeSections = ({ screen }: Props) => {
  const categories = screen?.shopping_pages?.data ?? [];
  const banners = screen?.banners?.data ?? [];
  return (
    <View style={styles.sections}>
      {screen?.greeting_message ? (
        <Text text={screen.greeting_message} size="xxl" weight="semibold" role="heading" style={styles.greeting} />
      ) : null}
      {categories.length > 0 && <HomeCategoriesVerticalList data={categories} style={styles.categories} />}
      <HomeSearchSuggestion suggestions={screen?.search_suggestions?.search_discovery ?? []} />
      <SingleBannerCarousel data={banners} autoPlay autoPlayInterval={3500} style={styles.section} />
    </View>
  );
};

const styles = StyleSheet.create({
  sections: { paddingTop: 4 },
  greeting: {
    marginHorizontal: 18,
    marginBottom: 14,
    fontSize: moderateScale(23),
    lineHeight: moderateScale(35),
  },
  categories: { marginBottom: 6 },
  section: { marginBottom: 10 },
});
