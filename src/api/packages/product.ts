import type { ProductAnswer } from './schemas';

type Attributes = ProductAnswer['data']['attributes'];

type Lists = Pick<
  Attributes,
  | 'discount_campaigns'
  | 'related_contents'
  | 'frequently_asked_questions'
  | 'package_reviews'
  | 'similar_packages'
  | 'similar_brand_packages'
>;

type Product = Omit<ProductAnswer['data'], 'attributes'> & {
  attributes: Omit<Attributes, keyof Lists> & { [Name in keyof Lists]-?: NonNullable<Lists[Name]> };
};

/** A package as its page and its events know it. */
export type ProductResponse = { data: Product };

/** A package that lacks a part has an empty one: its page shows the rest. */
export const withAllParts = ({ data }: ProductAnswer): ProductResponse => {
  const { attributes } = data;
  // Nobody could tell what it is, or what it costs. It is asked for again.
  if (!attributes.title || !attributes.price) throw new Error('The answer is no package');
  const { primary, secondary }: Partial<Attributes['call_to_actions']> = attributes.call_to_actions ?? {};
  return {
    data: {
      ...data,
      attributes: {
        ...attributes,
        call_to_actions: {
          primary: primary ?? { add_to_cart: false, chat: null },
          secondary: secondary ?? { chat: null },
        },
        media: attributes.media ?? { brand: null, package: null, review: null },
        discount_campaigns: attributes.discount_campaigns ?? [],
        related_contents: attributes.related_contents ?? { data: [] },
        frequently_asked_questions: attributes.frequently_asked_questions ?? { data: [] },
        package_reviews: attributes.package_reviews ?? { data: [] },
        similar_packages: attributes.similar_packages ?? { data: [] },
        similar_brand_packages: attributes.similar_brand_packages ?? { data: [] },
      },
    },
  };
};
