import type { ProductOptionGroupSchema, ProductOptionSchema } from '@/api/packages/addonSchemas';
import { calculateTotalPrice, findMissing, getOptionPrice, startSelection, toggleOption } from './selection';

type Prices = Partial<ProductOptionSchema['attributes']>;

const option = (id: number, prices: Prices) => ({
  id: String(id),
  type: 'package_addon',
  attributes: { name: `${id}`, description_exists: false, ...prices },
});

const group = (
  id: number,
  selection_type: 'single' | 'multiple',
  required: boolean,
  options: ReturnType<typeof option>[],
): ProductOptionGroupSchema => ({
  id: String(id),
  type: 'package_addon_group',
  attributes: { title: `${id}`, position: 1, selection_type, required, options },
});

const doctor = group(12, 'single', true, [option(5, { price: 200, discounted_price: 120 }), option(6, { price: 0 })]);
const extras = group(13, 'multiple', false, [option(7, { price: 50 }), option(8, { price: 30 })]);
const room = group(14, 'single', false, [option(9, { price: 10 })]);
const groups = [doctor, extras, room];

test.each<[Prices, number]>([
  [{ cash_discounted_price: 0, discounted_price: 120, price: 200 }, 120],
  [{ cash_discounted_price: 90, discounted_price: 120, price: 200 }, 90],
  [{ promo_price: 80, price: 100 }, 80],
  [{ discounted_price: -5, price: 100 }, 100],
  [{}, 0],
])('an option with %j costs %d', (prices, price) => {
  expect(getOptionPrice(option(1, prices))).toBe(price);
});

test('adds the chosen options to the package price, and ignores unknown ids', () => {
  expect(calculateTotalPrice(1000, groups, { 12: [5], 13: [7, 8] })).toBe(1200);
  expect(calculateTotalPrice(1000, groups, { 12: [99], 13: [5] })).toBe(1000);
  expect(calculateTotalPrice(1000)).toBe(1000);
});

test('toggles options, but never removes a required single choice', () => {
  expect(toggleOption({ 12: [5] }, doctor, 5)).toEqual({ 12: [5] });
  expect(toggleOption({ 12: [5] }, doctor, 6)).toEqual({ 12: [6] });
  expect(toggleOption({ 14: [9] }, room, 9)).toEqual({ 14: [] });
  expect(toggleOption({ 13: [7] }, extras, 8)).toEqual({ 13: [7, 8] });
  expect(toggleOption({ 13: [7, 8] }, extras, 7)).toEqual({ 13: [8] });
});

test('preselects the options that are already in the cart', () => {
  expect(startSelection(groups, { 13: [7, 8], 12: 5 })).toEqual({ 12: [5], 13: [7, 8], 14: [] });
});

test('finds required groups without a choice, or all groups if at least one choice is needed', () => {
  expect(findMissing(groups, { 13: [7] })).toEqual([doctor]);
  expect(findMissing(groups, { 12: [5] })).toEqual([]);
  expect(findMissing([extras, room], {}, true)).toEqual([extras, room]);
  expect(findMissing([extras, room], { 14: [9] }, true)).toEqual([]);
});
