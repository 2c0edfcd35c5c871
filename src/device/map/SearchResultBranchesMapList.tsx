import { View } from 'react-native';
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { BranchCard } from '@/catalogue/branches/BranchCard';
import { CouponTab } from '@/catalogue/coupons/CouponTab';
import { ResultsMap, type ResultsMapProps } from './ResultsMap';
import { placesOf } from './region';

type Props = ResultsMapProps & {
  data: BranchDataItemSchema[];
  /** These branches give discounts on their bills. */
  hasCoupons?: boolean;
};

export const SearchResultBranchesMapList = ({ data, hasCoupons, ...map }: Props) => (
  <ResultsMap
    {...map}
    returnsToSelected
    data={data.map((item) => ({
      id: item.id,
      name: item.attributes.name,
      places: placesOf([item.attributes.coordinates ?? []]),
      prices: item.attributes.price_range,
      item,
    }))}
    cardWidth={DEVICE_WIDTH - 24}
    renderCard={({ id, attributes }) => (
      <View style={{ marginTop: 17 }}>
        {hasCoupons && <CouponTab />}
        <BranchCard
          id={Number(id)}
          branch={attributes}
          maxBrandOptions={3}
          numberOfTitleLines={1}
          style={{ marginHorizontal: 0, marginTop: 0, ...(hasCoupons && { paddingTop: 18 }) }}
        />
      </View>
    )}
  />
);
