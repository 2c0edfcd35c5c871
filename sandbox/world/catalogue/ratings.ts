/*
 * Derives ratings and a quotable text from the stored reviews at each call, for one package or a
 * whole brand.
 */
import type { World } from '../world';
import type { Package, Review } from './types';

const average = (reviews: Review[]) => {
  if (reviews.length === 0) return 0;
  const sum = reviews.reduce((total, { rate }) => total + rate, 0);
  // Rounds to one decimal: rates 5, 4 and 4 give 4.3.
  return Math.round((sum / reviews.length) * 10) / 10;
};

/**
 * Undefined if no review has a rate of 4 or more; upvotes decide between equal rates.
 */
const best = (reviews: Review[]) =>
  [...reviews].filter(({ rate }) => rate >= 4).sort((a, b) => b.rate - a.rate || b.upvotes - a.upvotes)[0];

/** The package's reviews with their average, which is 0 without any, and the text to quote. */
export const ratingOf = ({ catalogue }: World, { id }: Package) => {
  const reviews = catalogue.reviews.filter(({ packageId }) => packageId === id);
  return { reviews, rating: average(reviews), quote: best(reviews)?.body ?? null };
};

/**
 * Averages over single reviews, so packages with many reviews weigh more.
 */
export const brandRatingOf = ({ catalogue }: World, brandId: number) => {
  const ids = new Set(catalogue.packages.filter((pkg) => pkg.brandId === brandId).map(({ id }) => id));
  const reviews = catalogue.reviews.filter(({ packageId }) => ids.has(packageId));
  return { reviews, rating: average(reviews), quote: best(reviews)?.body ?? null };
};
