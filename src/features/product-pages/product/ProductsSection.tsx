import { View } from 'react-native';
import type { CompactProductsDataSchema } from '@/api/catalogue/schemas';
import type { CompactProductVariant } from '@/catalogue/CompactProductCard';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { CardTitle } from './ProductCard';

type Props = {
  title: string;
  data: CompactProductsDataSchema[];
  analyticsListId: string;
  analyticsListName: string;
  cardVariant: CompactProductVariant;
};

/** A titled row of other packages. */
export const ProductsSection = ({ title, ...carousel }: Props) => (
  <View>
    <View style={{ paddingHorizontal: 14 }}>
      <CardTitle text={title} />
    </View>
    <CompactProductsCarousel {...carousel} />
  </View>
);
