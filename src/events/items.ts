/** A package as the services are told of it, wherever the app came across it. */
export type Item = {
  id: string | number;
  name?: string;
  category?: string;
  brand?: string;
  price?: number;
  url?: string;
};

type Prices = { price?: number | null; price_with_rebate?: number | null };

type PackageRecord = {
  id: string | number;
  attributes: Prices & {
    name?: string | null;
    category?: string | null;
    brand_name?: string | null;
    full_url?: string | null;
  };
};

export const priceOf = ({ price_with_rebate, price }: Prices) => price_with_rebate || price || 0;

export const itemOf = ({ id, attributes }: PackageRecord): Item => ({
  id,
  name: attributes.name ?? undefined,
  category: attributes.category ?? undefined,
  brand: attributes.brand_name ?? undefined,
  price: priceOf(attributes),
  url: attributes.full_url ?? undefined,
});
