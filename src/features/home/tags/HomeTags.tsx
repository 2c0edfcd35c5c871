import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HomeCategoryTagSchema, HomeOfflineDiscountSchema } from '@/api/home/schemas';
import { tagColors } from '@/catalogue/tagColors';
import { HomeTagChips } from './HomeTagChips';
import { HomeTagPanel } from './HomeTagPanel';
import type { HomeTab } from './tabs';

type Props = { tags: HomeCategoryTagSchema[]; discount?: HomeOfflineDiscountSchema };

/** The shop's featured tags. A press on a tag shows its packages, a second press hides them. */
export const HomeTags = ({ tags, discount }: Props) => {
  const [activeIndex, setActiveIndex] = useState<number>();
  const tabs: HomeTab[] = discount?.attributes?.branch?.data?.length ? [discount, ...tags] : tags;
  const active = activeIndex === undefined ? undefined : tabs[activeIndex];
  return (
    <View style={[styles.section, !active && styles.closed]}>
      <HomeTagChips
        tabs={tabs}
        activeIndex={activeIndex}
        activeColor={tagColors(active?.attributes.color).start}
        onPress={(index) => setActiveIndex(index === activeIndex ? undefined : index)}
      />
      {active && <HomeTagPanel key={active.id} tab={active} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingTop: 16 },
  closed: { paddingBottom: 16 },
});
