import { logSelectItem } from '@/events/logSelectItem';

type Product = {
  name: string;
  price?: number;
  price_with_rebate?: number;
  brand_name?: string;
  category?: string;
};

type List = { analyticsListId?: string; analyticsListName?: string };

export const logProductPress = (id: number, product: Product, { analyticsListId, analyticsListName }: List) =>
  logSelectItem({
    item_id: id,
    item_name: product.name,
    price: product.price_with_rebate || product.price || 0,
    item_brand: product.brand_name,
    item_category: product.category,
    item_list_name: analyticsListName,
    item_list_id: analyticsListId,
  });
