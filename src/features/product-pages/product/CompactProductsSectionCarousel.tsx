import { View } from 'react-native';
import type { CompactProductsDataSchema } from '@/api/catalogue/schemas';
import type { CompactProductVariant } from '@/catalogue/CompactProductCard';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { Listing } from '@/catalogue/Listing';
import { CardTitle } from './ProductPageCard';

type Props = {
  title: string;
  data: CompactProductsDataSchema[];
  /** As reports know it. */
  name: string;
  cardVariant: CompactProductVariant;
};

/** A titled row of other packages. */
export const CompactProductsSectionCarousel = ({ title, name, ...carousel }: Props) => (
  <View>
    <View style={{ paddingHorizontal: 14 }}>
      <CardTitle text={title} />
    </View>
    <Listing name={name} id={`${name}_product`}>
      <CompactProductsCarousel {...carousel} />
    </Listing>
  </View>
);
