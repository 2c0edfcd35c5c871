import { toFirebase } from './services';

type SelectedItem = {
  item_id?: string | number;
  item_name?: string;
  item_category?: string;
  item_brand?: string;
  price?: number;
  item_list_name?: string;
  item_list_id?: string;
};

/** A press on a card. Only lists with a name are tracked. */
export const logSelectItem = toFirebase(({ item_list_name, item_list_id, ...item }: SelectedItem) => {
  if (!item.item_id || !item.item_name || !item_list_name) return;
  return ['select_item', { item_list_id: item_list_id || item_list_name, item_list_name, items: [item] }];
});
