import { Keyboard, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/base/routes/navigation';
import { ScrollView } from '@/elements/ScrollView';
import type { useSearchSuggestions } from './api/useSearchSuggestions';
import { TopList } from './TopList';

type Props = { suggestions: ReturnType<typeof useSearchSuggestions> };

/** The shop's best-selling packages and brands, side by side. */
export const TopSearch = ({ suggestions: { data, isError } }: Props) => {
  const { bottom } = useSafeAreaInsets();
  if (isError && !data) return null;
  const openProduct = (id: number) => {
    Keyboard.dismiss();
    openRoute('product', { screen: 'details', params: { id } });
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, { marginBottom: bottom + 30 }]}
      contentContainerStyle={styles.lists}
    >
      <TopList kind="products" items={data && (data.top_products_list ?? [])} onPress={openProduct} />
      <TopList
        kind="brands"
        items={data && (data.top_brands_list ?? [])}
        onPress={(id) => openRoute('brand', { screen: 'details', params: { id } })}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // Reaches over the page's padding to the edges of the screen.
  strip: { marginHorizontal: -16 },
  lists: { gap: 12, paddingHorizontal: 16, paddingTop: 18, paddingBottom: 8 },
});
