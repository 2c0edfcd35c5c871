import type { SelectedPackageAddonIds } from '@/api/cart/schemas';
import type { ProductOptionGroupSchema, ProductOptionSchema } from '@/api/packages/addonSchemas';

/** The chosen add-ons, by the id of their group. */
export type Selection = Record<string, number[]>;

/** The discounted price if there is one, else the list price. */
export const getOptionPrice = ({ attributes }: Pick<ProductOptionSchema, 'attributes'>) => {
  const { cash_discounted_price, discounted_price, promo_price, price } = attributes;
  const isDiscount = (amount: number | undefined) => Number(amount) > 0;
  return [cash_discounted_price, discounted_price, promo_price].find(isDiscount) ?? price ?? 0;
};

export const calculateTotalPrice = (base: number, groups: ProductOptionGroupSchema[] = [], selection: Selection = {}) =>
  groups
    .flatMap(({ id, attributes: { options = [] } }) =>
      options.filter((option) => selection[id]?.includes(Number(option.id))),
    )
    .reduce((total, option) => total + getOptionPrice(option), base || 0);

/** The selection before the user changes anything. `initial` comes from the cart, as lists or single ids. */
export const startSelection = (groups: ProductOptionGroupSchema[], initial: SelectedPackageAddonIds = {}): Selection =>
  Object.fromEntries(
    groups.map(({ id, attributes }) => {
      const ids = [initial[id] ?? []].flat();
      return [id, attributes.selection_type === 'single' ? ids.slice(0, 1) : ids];
    }),
  );

/** Toggles an option. A required single choice can be changed, but not removed. */
export const toggleOption = (selection: Selection, group: ProductOptionGroupSchema, option: number): Selection => {
  const { selection_type, required } = group.attributes;
  const chosen = selection[group.id] ?? [];
  const rest = chosen.filter((id) => id !== option);
  const isChosen = rest.length < chosen.length;
  if (selection_type === 'multiple') return { ...selection, [group.id]: isChosen ? rest : [...chosen, option] };
  return { ...selection, [group.id]: isChosen && !required ? [] : [option] };
};

/** The groups that still need a choice, in their order. */
export const findMissing = (groups: ProductOptionGroupSchema[], selection: Selection, needsOne = false) => {
  const isEmpty = ({ id }: ProductOptionGroupSchema) => !selection[id]?.length;
  if (needsOne && groups.every(isEmpty)) return groups;
  return groups.filter((group) => group.attributes.required && isEmpty(group));
};
