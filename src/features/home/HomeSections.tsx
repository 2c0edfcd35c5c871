import { StyleSheet, View } from 'react-native';
import type { AppHomeScreenSchema } from '@/api/home/schemas';
import { SingleBannerCarousel } from '@/catalogue/banners/SingleBannerCarousel';
import { Heading } from '@/elements/Heading';
import { lazyPart } from '@/elements/lazyPart';
import { OptionalPart } from '@/elements/OptionalPart';
import { moderateScale } from '@/elements/scaling';
import { AiToolsSection } from './aiTools/AiToolsSection';
import { HomeSearchSuggestion } from './header/HomeSearchSuggestion';
import { HomeCategoriesRow } from './sections/HomeCategoriesRow';
import { HomeTags } from './tags/HomeTags';

/** Loaded later, as it lies below the first screen. If it fails, the home is shown without it. */
const HomeShelves = lazyPart(() => import('./shelves/HomeShelves').then((module) => module.HomeShelves));

type Props = { screen?: AppHomeScreenSchema };

/** The sections above the home's feed, in this order. */
export const HomeSections = ({ screen }: Props) => {
  const categories = screen?.shopping_pages?.data ?? [];
  const tags = screen?.category_tags?.data ?? [];
  const banners = screen?.banners?.data ?? [];
  return (
    <View style={styles.sections}>
      {screen?.greeting_message ? <Heading text={screen.greeting_message} size="xxl" style={styles.greeting} /> : null}
      <OptionalPart resetKey={screen}>
        {categories.length > 0 && <HomeCategoriesRow data={categories} style={styles.categories} />}
      </OptionalPart>
      <HomeSearchSuggestion suggestions={screen?.search_suggestions?.search_discovery ?? []} />
      <OptionalPart resetKey={screen}>
        {tags.length > 0 && <HomeTags tags={tags} discount={screen?.offline_discount?.data} />}
      </OptionalPart>
      <AiToolsSection splashScreens={screen?.splash_screens} />
      <OptionalPart resetKey={screen}>
        <SingleBannerCarousel data={banners} autoPlay autoPlayInterval={3500} style={styles.section} />
      </OptionalPart>
      {screen && <HomeShelves screen={screen} />}
    </View>
  );
};

const styles = StyleSheet.create({
  sections: { paddingTop: 4 },
  greeting: { marginHorizontal: 18, marginBottom: 14, fontSize: moderateScale(23), lineHeight: moderateScale(35) },
  categories: { marginBottom: 6 },
  section: { marginBottom: 10 },
});
