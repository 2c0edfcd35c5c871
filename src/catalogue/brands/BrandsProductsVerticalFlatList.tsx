import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import { StickyBarList, type StickyBarListProps } from '../StickyBarList';
import { BrandCardWithProducts, type BrandListing } from './BrandCardWithProducts';

type Props = StickyBarListProps<BrandGroupSchema> & BrandListing;

/** A listing of packages, grouped by brand. */
export const BrandsProductsVerticalFlatList = ({ extraProductData, textParam, ...list }: Props) => (
  <StickyBarList
    {...list}
    textParam={textParam}
    keyOf={({ id }) => id}
    renderItem={(item) => (
      <BrandCardWithProducts
        item={item}
        extraProductData={extraProductData}
        textParam={textParam}
        style={{ marginTop: 8, marginHorizontal: 12 }}
      />
    )}
  />
);
