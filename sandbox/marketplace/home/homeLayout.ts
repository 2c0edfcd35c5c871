/*
 * Builds everything on the home page above the feed, in one object computed anew from the world
 * for each call. The catalogue supplies branches, packages, tags and brands; the view turns them
 * into texts, pictures and distances in the reader's terms. Most blocks are cut to a fixed number
 * of entries after filtering or sorting, and a block without content is either an empty list or,
 * for the flash deals, left without a value.
 */
import type { AppHomeScreenSchema } from '@/api/home/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { bangkokDateTime } from '../../world/bangkok';
import { homeBanners, homeCards, surgerySlides } from '../../world/catalogue/banners';
import { brandOf, sortByDistance } from '../../world/catalogue/lookup';
import type { Branch } from '../../world/catalogue/types';
import { text } from '../../world/LocalText';
import { bestWalkInDiscount } from '../bestCouponDiscount';
import { bannerCard } from '../cards/bannerCard';
import { compactCard } from '../cards/packageCards';
import { popularSearches } from '../search';
import type { View } from '../view';
import { splashScreens } from './splashScreens';

const GREETINGS = {
  morning: text(
    'Good morning! What would do you good today?',
    'สวัสดีตอนเช้า วันนี้อยากดูแลอะไรดี',
    'Selamat pagi! Mau merawat apa hari ini?',
  ),
  day: text('What would do you good today?', 'วันนี้อยากดูแลตัวเองเรื่องไหนดี', 'Mau merawat apa hari ini?'),
  evening: text(
    'Good evening! Time for yourself?',
    'สวัสดีตอนเย็น มีเวลาให้ตัวเองหรือยัง',
    'Selamat malam! Sudah ada waktu untuk diri sendiri?',
  ),
};

/**
 * Midnight to 10:59 is morning, 11:00 to 16:59 is day, and the rest is evening.
 */
const greeting = (now: Date) => {
  // Bangkok is seven hours ahead of UTC all year, so a fixed shift is enough and the time zone of
  // the machine has no influence. The remainder handles the change of day: 22:00 UTC gives 29 % 24
  // = 5, which is morning.
  const hour = (now.getUTCHours() + 7) % 24;
  return hour < 11 ? GREETINGS.morning : hour < 17 ? GREETINGS.day : GREETINGS.evening;
};

/** Entries of the category row that aren't shopping pages. */
const OTHER_ENTRIES = [
  { id: 16, slug: 'pharmacy_chat', name: text('Pharmacy Chat') },
  { id: 15, slug: 'prescription', name: text('Prescriptions', 'ยาตามใบสั่ง', 'Obat resep') },
];

/** The tags that the home page presents, with their colours. */
const HOME_TAGS: [tagId: number, color: string | null][] = [
  [101, 'blue'],
  [311, 'green'],
  [201, 'red'],
  [321, null],
  [105, 'blue'],
  [301, 'green'],
];

/**
 * The discount is looked up for the brand, not for the branch, so two branches of one brand differ
 * here in their id and distance only.
 */
const discountBranch = (view: View, branch: Branch) => {
  const brand = brandOf(view.world, branch);
  return {
    id: String(branch.id),
    type: 'location',
    attributes: {
      distance: view.knownDistanceTo(branch),
      ...bestWalkInDiscount(view.world, brand.id),
      brand_logo: view.picture(`logo/${brand.id}`),
      brand_name: view.text(brand.name),
    },
  };
};

/** The content of the home page above its feed. */
export const homeLayout = (view: View): WithNulls<AppHomeScreenSchema> => {
  const { catalogue, clock } = view.world;
  // Filtered before sorting and cutting, so that the four nearest are taken from branches that
  // accept walk-in coupons. Cutting first could leave fewer than four, or none, while suitable
  // ones are a little further away.
  const couponBranches = catalogue.branches.filter(({ takesWalkInCoupons }) => takesWalkInCoupons);
  // Campaign 1 is the one shown as flash deals; packages of other campaigns stay out.
  const flash = catalogue.packages.filter(({ campaign }) => campaign?.id === 1);
  // The first package speaks for all, so the packages of this campaign need the same end. Without
  // such packages this is undefined, and the `&&` at `discount_campaign` then skips the whole
  // block instead of showing a countdown with nothing in it.
  const flashEnd = flash[0]?.campaign?.endsAt;
  // Either condition is enough: a partner is shown without a sales rank, and a ranked brand
  // without being a partner. The rank itself doesn't sort them; they keep the order of the
  // catalogue.
  const top = catalogue.brands.filter(({ topSeller, isPartner }) => topSeller !== null || isPartner);
  return {
    greeting_message: view.text(greeting(clock.now())),
    shopping_pages: {
      data: [...catalogue.shoppingPages.slice(0, 4), ...OTHER_ENTRIES].map(({ id, slug, name }) => ({
        id: String(id),
        type: 'shopping_page',
        attributes: { title: view.text(name), url: slug, icon: view.picture(`icon/${slug}`) },
      })),
    },
    search_suggestions: { search_discovery: popularSearches(view) },
    offline_discount: {
      data: {
        id: '1',
        type: 'offline_discount',
        attributes: {
          color: 'red',
          name: null,
          tag_image: null,
          branch: {
            data: sortByDistance(couponBranches, view.distanceTo)
              .slice(0, 4)
              .map((branch) => discountBranch(view, branch)),
          },
        },
      },
    },
    category_tags: {
      data: HOME_TAGS.flatMap(([tagId, color]) => {
        // The ids in `HOME_TAGS` are written by hand, so a tag may be missing from the catalogue.
        const tag = catalogue.categoryTags.find(({ id }) => id === tagId);
        // The first ten in catalogue order. A tag without packages still appears, with an empty
        // list.
        const packages = catalogue.packages.filter((pkg) => pkg.tagId === tagId).slice(0, 10);
        // `flatMap` drops an empty array, so an unknown tag disappears from the row and leaves no
        // gap or null behind.
        if (!tag) return [];
        return {
          id: String(tagId),
          type: 'category_tags',
          attributes: {
            name: view.text(tag.name),
            tag_image: view.picture(`tag/${tagId}`),
            redirect: { type: 'CategoryTag', id: tagId },
            color,
            packages: { data: packages.map((pkg) => compactCard(view, pkg)) },
          },
        };
      }),
    },
    banners: { data: homeBanners.map((banner) => bannerCard(view, banner, 'banner')) },
    discount_campaign: flashEnd && {
      data: {
        id: '1',
        type: 'discount_campaign',
        attributes: {
          name: 'Flash deals',
          end_date: bangkokDateTime(flashEnd),
          packages: { data: flash.map((pkg) => compactCard(view, pkg)) },
        },
      },
    },
    mobile_widgets_banners: {
      health: { data: homeCards.health.map((banner) => bannerCard(view, banner, 'card')) },
      beauty: { data: homeCards.beauty.map((banner) => bannerCard(view, banner, 'card')) },
      dental: { data: homeCards.dental.map((banner) => bannerCard(view, banner, 'card')) },
    },
    takeover_section: {
      data: {
        id: '1',
        type: 'takeover_section',
        attributes: {
          name: null,
          chat_button_text: null,
          chat_button_link: null,
          background_image: null,
          slides: {
            data: surgerySlides.map((slide) => {
              // Just the attributes of the card are kept, since the slide sets its own id and
              // type. They are used twice: whole as the nested banner, and in part for the button,
              // so that both lead to the same target.
              const { attributes } = bannerCard(view, slide, 'slide');
              return {
                id: String(slide.id),
                type: 'slide',
                attributes: {
                  button_text: null,
                  button_link: attributes.link,
                  target_id: attributes.target_id,
                  target_type: attributes.target_type,
                  banner: attributes,
                },
              };
            }),
          },
        },
      },
    },
    brands: {
      data: top.map(({ id, name }) => ({
        id: String(id),
        type: 'brand',
        attributes: { name: view.text(name), image: view.picture(`logo/${id}`) },
      })),
    },
    splash_screens: { data: splashScreens(view), meta: { global_cooldown_seconds: view.world.home.splashPause } },
  };
};
