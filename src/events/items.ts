/** A package as all events need it, whatever response it comes from. */
export type AnalyticsItem = {
  id: string | number;
  name?: string;
  category?: string;
  brand?: string;
  price?: number;
  url?: string;
};

type Prices = { price?: number; price_with_rebate?: number };

type PackageRecord = {
  id: string | number;
  attributes: Prices & {
    name?: string;
    category?: string;
    brand_name?: string;
    full_url?: string;
  };
};

export const itemPriceOf = ({ price_with_rebate, price }: Prices) => price_with_rebate || price || 0;

export const itemOf = ({ id, attributes }: PackageRecord): AnalyticsItem => ({
  id,
  name: attributes.name,
  category: attributes.category,
  brand: attributes.brand_name,
  price: itemPriceOf(attributes),
  url: attributes.full_url,
});
