import { StyleSheet, View } from 'react-native';
import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { BrandCardWithProducts, type BrandListing } from '@/catalogue/brands/BrandCardWithProducts';
import { CouponTab } from '@/catalogue/coupons/CouponTab';
import { ResultsMap, type ResultsMapProps } from './ResultsMap';
import { placesOf } from './region';

type Props = ResultsMapProps & BrandListing & { data: BrandGroupSchema[] };

/** A brand without coupons may have no record of them, or one with neither kind. */
const hasCoupon = ({ attributes: { exclusive_coupons: coupons } }: BrandGroupSchema) =>
  Boolean(coupons?.online || coupons?.offline);

/** Brands on a map, with their packages that match the search. */
export const BrandsProductsMapList = ({ data, extraProductData, textParam, ...map }: Props) => {
  const listing = { extraProductData, textParam };
  return (
    <ResultsMap
      {...map}
      data={data.map((item) => ({
        id: item.id,
        name: item.attributes.name,
        places: placesOf(item.attributes.location),
        prices: item.attributes.price_range,
        item,
      }))}
      cardWidth={DEVICE_WIDTH - (data.length === 1 ? 17 : 34)}
      renderCard={(item) =>
        hasCoupon(item) ? (
          <View style={styles.underTab}>
            <CouponTab />
            <BrandCardWithProducts item={item} {...listing} style={styles.couponCard} />
          </View>
        ) : (
          <BrandCardWithProducts item={item} {...listing} style={styles.card} />
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  underTab: { marginTop: 17 },
  couponCard: { height: 271, justifyContent: 'space-around' },
  card: { height: 248, justifyContent: 'space-around' },
});
