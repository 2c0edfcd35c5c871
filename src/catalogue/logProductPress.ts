import { logSelectItem } from '@/events/logSelectItem';

type Product = {
  name: string;
  price?: number | null;
  price_with_rebate?: number | null;
  brand_name?: string | null;
  category?: string | null;
};

type List = { analyticsListId?: string; analyticsListName?: string };

export const logProductPress = (id: number, product: Product, { analyticsListId, analyticsListName }: List) =>
  logSelectItem({
    item_id: id,
    item_name: product.name,
    price: product.price_with_rebate || product.price || 0,
    item_brand: product.brand_name ?? undefined,
    item_category: product.category ?? undefined,
    item_list_name: analyticsListName,
    item_list_id: analyticsListId,
  });
