/*
 * Sorts the reviews of a list, moves the selected one to the front, cuts out a page and turns only
 * that page into cards. The rating is passed through from the caller, and the total counts the
 * reviews before paging.
 */
import type { ReviewsSchema } from '@/api/catalogue/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { lowestPrice } from '../../rules/prices';
import { brandOf } from '../../world/catalogue/lookup';
import type { Review } from '../../world/catalogue/types';
import { pageOf } from '../paging';
import type { View } from '../view';
import { categoryName } from './packageCards';

const reviewCard = (view: View, review: Review): WithNulls<ReviewsSchema[number]> => {
  const { world, text } = view;
  // If the package isn't in the catalogue, the title, price, brand and category are left out
  // together, and the review is still shown.
  const about = world.catalogue.packages.find(({ id }) => id === review.packageId);
  return {
    id: String(review.id),
    type: 'package_review',
    attributes: {
      body: text(review.body),
      rate: review.rate,
      created_at: view.date(review.createdAt),
      user: review.firstName,
      first_name: review.firstName,
      last_name: review.lastName,
      upvotes: review.upvotes,
      package_id: review.packageId,
      image_url: review.hasPhoto ? view.picture(`review/${review.id}`) : null,
      ...(about && {
        title: text(about.name),
        final_price: lowestPrice(about),
        brand_name: text(brandOf(world, about).name),
        category: categoryName(view, about),
      }),
    },
  };
};

type ReviewQueries = { sort?: string; selected_review_id?: number; page?: number };

/** A page of reviews, the most useful or the newest first. The one that the user pressed comes before them. */
export const reviewPage = (
  view: View,
  { reviews, rating }: { reviews: Review[]; rating: number },
  { sort, selected_review_id, page }: ReviewQueries,
) => {
  const newestFirst = (a: Review, b: Review) => b.createdAt.getTime() - a.createdAt.getTime();
  // Reviews with equal upvotes fall back to the date: of two with 5 upvotes, the newer one comes
  // first.
  const usefulFirst = (a: Review, b: Review) => b.upvotes - a.upvotes || newestFirst(a, b);
  // Sorting works in place, so it runs on a copy to keep the caller's list in order. A sort other
  // than 'created_at', or none, means the most useful first.
  const sorted = [...reviews].sort(sort === 'created_at' ? newestFirst : usefulFirst);
  // The two filters split the list, so the selected review isn't repeated at its old place.
  // Without a matching id this part is empty and the order stays as sorted.
  const selected = sorted.filter(({ id }) => id === selected_review_id);
  const others = sorted.filter(({ id }) => id !== selected_review_id);
  const { items, next_page } = pageOf([...selected, ...others], page, 6);
  return {
    data: items.map((review) => reviewCard(view, review)),
    meta: { next_page, rating, total_count: reviews.length },
  };
};
