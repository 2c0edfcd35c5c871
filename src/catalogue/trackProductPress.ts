import { logSelectItem } from '@/events/logSelectItem';

type Product = {
  name: string;
  price?: number;
  price_with_rebate?: number;
  brand_name?: string;
  category?: string;
};

export const trackProductPress = (id: number, product: Product, list: { id?: string; name?: string }) =>
  logSelectItem({
    item_id: id,
    item_name: product.name,
    price: product.price_with_rebate || product.price || 0,
    item_brand: product.brand_name,
    item_category: product.category,
    item_list_name: list.name,
    item_list_id: list.id,
  });
