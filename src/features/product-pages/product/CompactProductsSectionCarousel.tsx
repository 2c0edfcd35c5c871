import { View } from 'react-native';
import type { CompactProductsDataSchema } from '@/api/catalogue/schemas';
import type { CompactProductVariant } from '@/catalogue/CompactProductCard';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { Listing } from '@/catalogue/Listing';
import { CardTitle } from './ProductPageCard';

type Props = {
  title: string;
  data: CompactProductsDataSchema[];
  /** The list's name in analytics. */
  name: string;
  cardVariant: CompactProductVariant;
};

/** A row of other packages, with a title. */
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
