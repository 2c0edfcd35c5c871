import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { HomeShoppingPageSchema } from '@/api/home/schemas';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { PharmacyChatDisclaimerSheet } from '@/entries/PharmacyChatDisclaimerSheet';
import { useNavigateToPharmacyChat } from '@/entries/useNavigateToPharmacyChat';
import { type HomeCategory, HomeCategoryCard } from './HomeCategoryCard';

type Props = { data: HomeShoppingPageSchema[]; style?: StyleProp<ViewStyle> };

/** The shop's categories, in one row that doesn't scroll. */
export const HomeCategoriesRow = ({ data, style }: Props) => {
  const { i18n } = useI18n();
  const { disclaimerModalRef, onPress: openPharmacy } = useNavigateToPharmacyChat();

  const press = ({ id, slug }: HomeCategory) => {
    if (slug === 'pharmacy_chat') openPharmacy();
    else if (slug === 'salon') openRoute('salon', { screen: 'salon-seekers' });
    // "prescription" has no page.
    else if (slug !== 'prescription' && id) openRoute('category', { screen: 'details', params: { id } });
  };

  const categories: HomeCategory[] = [
    ...data.map(({ id, attributes: { title = '', url, icon } }) => ({ id: Number(id), name: title, slug: url, icon })),
    // Not a category of the marketplace: the id is only the card's key.
    { id: 451, name: i18n.t('salon.homepage_category_name'), slug: 'salon' },
  ];
  return (
    <View style={[styles.row, style]}>
      {categories.map((category) => (
        <HomeCategoryCard key={category.id} category={category} onPress={press} />
      ))}
      <PharmacyChatDisclaimerSheet ref={disclaimerModalRef} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2, paddingHorizontal: 6 } });
