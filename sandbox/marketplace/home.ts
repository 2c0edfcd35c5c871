/*
 * Answers the requests for the home page, the profile recommendations, the discover page and
 * single splash screens. The first two page through the same shuffled `feed` and differ in the
 * seed and in what they add to it. The order isn't stored: each request shuffles again, and pages
 * fit together because the seed stays the same.
 */
import { text } from '../world/LocalText';
import { seededRandom } from '../world/random';
import { sitePage } from './cards/bannerCard';
import { compactCard, packageCard } from './cards/packageCards';
import type { Handlers } from './handlers';
import { homeLayout } from './home/homeLayout';
import { splashScreens } from './home/splashScreens';
import { pageOf } from './paging';
import type { View } from './view';

/** The feed at the end of the home page: all packages for sale in a random order, which is always the same for one `seed`. */
const feed = (view: View, seed: number, page: number | undefined) => {
  // One number is drawn per visible package, in catalogue order, before sorting. Drawing inside
  // the comparator would give contradictory answers for the same pair. Hiding or inserting a
  // package shifts the numbers of those after it, and so the order.
  const chance = seededRandom(seed);
  const mixed = view.world.catalogue.packages
    .filter(({ isVisible }) => isVisible)
    .map((pkg) => ({ pkg, place: chance() }))
    .sort((a, b) => a.place - b.place)
    .map(({ pkg }) => packageCard(view, pkg));
  // Cut after shuffling the whole list; shuffling a single page would repeat some packages and
  // lose others.
  return pageOf(mixed, page, 10);
};

const tip = (view: View) => ({
  id: 'tip-1',
  type: 'recommendation',
  attributes: {
    title: view.text(text('Your next check-up', 'ตรวจสุขภาพครั้งต่อไป', 'Check-up berikutnya')),
    description: view.text(text('Once a year is enough.', 'ปีละครั้งก็พอ', 'Setahun sekali cukup.')),
    landing_url: sitePage(view, 'yearly-check-up'),
    image: view.picture('article/6'),
  },
});

export const homeHandlers: Handlers = {
  getHome: ({ queries, view }) => {
    const { items, next_page } = feed(view, 1, queries.page);
    // A missing page counts as page 1. Later pages leave the layout out, and it isn't even built
    // for them.
    const isFirst = (queries.page ?? 1) === 1;
    return {
      data: items,
      meta: { next_page, ...(isFirst && { app_home_screen: { data: { attributes: homeLayout(view) } } }) },
    };
  },
  getProfileRecommendations: ({ params, queries, view }) => {
    // The id from the path is the seed, so each id has its own stable order. The tip goes in
    // fourth on every page, or last if the page has fewer than three packages; a page of 10
    // becomes 11 entries.
    const { items, next_page } = feed(view, params.id, queries.page);
    return { data: [...items.slice(0, 3), tip(view), ...items.slice(3)], meta: { next_page } };
  },
  getDiscover: ({ view, world }) => ({
    data: {
      id: '1',
      type: 'discover',
      attributes: {
        background_image: view.picture('discover/1'),
        background_color: '#FFE9DC',
        mobile_widgets: {
          data: world.catalogue.highlights.map(({ id, title, sections }, index) => ({
            id: String(id),
            type: 'mobile_widget',
            attributes: {
              title: view.text(title),
              image: index % 3 === 1 ? null : view.picture(`strip/${id}`),
              packages: {
                data: world.catalogue.packages
                  .filter((pkg) => sections.some(({ packageIds }) => packageIds.includes(pkg.id)))
                  .slice(0, 6)
                  .map((pkg) => compactCard(view, pkg)),
              },
            },
          })),
        },
      },
    },
  }),
  getSplashScreen: ({ params, view }) => {
    const slots = Object.entries(splashScreens(view));
    // An unknown section and a slot that is switched off both give an empty list, not an error.
    return { data: slots.flatMap(([slot, splash]) => (slot === params.section_id && splash ? [splash] : [])) };
  },
};
