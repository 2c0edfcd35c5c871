import type { AppHomeScreenSchema } from '@/api/home/schemas';
import type { SplashScreenSchema, SplashSlotsSchema } from '@/api/home/splashSchemas';
import { homeBanners, homeCards, surgerySlides } from '../world/catalogue/banners';
import { brandOf, sortByDistance } from '../world/catalogue/lookup';
import type { Branch } from '../world/catalogue/types';
import { chanceOf } from '../world/chance';
import { type LocalText, text } from '../world/LocalText';
import type { Answers } from './answers';
import { bestWalkInDiscount } from './bestCoupon';
import { bannerCard, sitePage } from './cards/bannerCard';
import { compactCard, packageCard } from './cards/packageCards';
import { pageOf } from './paging';
import { popularSearches } from './search';
import type { View } from './view';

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

const greeting = (now: Date) => {
  const hour = (now.getUTCHours() + 7) % 24;
  return hour < 11 ? GREETINGS.morning : hour < 17 ? GREETINGS.day : GREETINGS.evening;
};

/** Entries of the category row that are no shopping page. */
const OTHER_ENTRIES = [
  { id: 16, slug: 'pharmacy_chat', name: text('Pharmacy Chat') },
  { id: 15, slug: 'prescription', name: text('Prescriptions', 'ยาตามใบสั่งแพทย์', 'Obat resep') },
];

/** The tags that the home puts forward, each in a look of its own. */
const HOME_TAGS: [tagId: number, color: string | null][] = [
  [101, 'blue'],
  [311, 'green'],
  [201, 'red'],
  [321, null],
  [105, 'blue'],
  [301, 'green'],
];

const discountBranch = (view: View, branch: Branch) => {
  const brand = brandOf(view.world, branch);
  return {
    id: String(branch.id),
    type: 'location',
    attributes: {
      distance: view.distanceTo(branch),
      ...bestWalkInDiscount(view.world, brand.id),
      brand_logo: view.picture(`logo/${brand.id}`),
      brand_name: view.text(brand.name),
    },
  };
};

const layout = (view: View): AppHomeScreenSchema => {
  const { catalogue, clock } = view.world;
  const giving = catalogue.branches.filter(({ takesWalkInCoupons }) => takesWalkInCoupons);
  const flash = catalogue.packages.filter(({ campaign }) => campaign?.id === 1);
  const flashEnd = flash[0]?.campaign?.endsAt;
  const top = catalogue.brands.filter(({ topSeller, isPartner }) => topSeller !== null || isPartner);
  return {
    greeting_message: view.text(greeting(clock.now())),
    shopping_pages: {
      data: [...catalogue.shoppingPages, ...OTHER_ENTRIES].map(({ id, slug, name }) => ({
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
            data: sortByDistance(giving, view.distanceTo)
              .slice(0, 4)
              .map((branch) => discountBranch(view, branch)),
          },
        },
      },
    },
    category_tags: {
      data: HOME_TAGS.flatMap(([tagId, color]) => {
        const tag = catalogue.categoryTags.find(({ id }) => id === tagId);
        const packages = catalogue.packages.filter((sold) => sold.tagId === tagId).slice(0, 10);
        if (!tag) return [];
        return {
          id: String(tagId),
          type: 'category_tags',
          attributes: {
            name: view.text(tag.name),
            tag_image: view.picture(`tag/${tagId}`),
            redirect: { type: 'CategoryTag', id: tagId },
            color,
            packages: { data: packages.map((sold) => compactCard(view, sold)) },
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
          end_date: flashEnd.toISOString(),
          packages: { data: flash.map((sold) => compactCard(view, sold)) },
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
    splash_screens: { data: splashScreens(view), meta: { global_cooldown_seconds: 3600 } },
  };
};

const MINI_APPS: [slot: Exclude<keyof SplashSlotsSchema, 'main_screen' | 'pill_reminder'>, name: LocalText][] = [
  ['calorie_tracker', text('Calorie tracker', 'นับแคลอรี', 'Penghitung kalori')],
  ['air_quality_analyzer', text('Air quality', 'คุณภาพอากาศ', 'Kualitas udara')],
  ['spiritual_wellness', text('Spiritual wellness', 'ดูดวงและจิตใจ', 'Ketenangan batin')],
  ['drink_water_reminder', text('Drink water', 'เตือนดื่มน้ำ', 'Minum air')],
];

/** The interstitials of the season: one at the start, when a control asks for it, and some before the health tools. */
const splashScreens = (view: View): SplashSlotsSchema => {
  const secondary = ([slot, name]: (typeof MINI_APPS)[number], index: number): SplashScreenSchema => ({
    id: 500 + index,
    type: 'splash_screen',
    section_id: slot,
    image_url: view.picture(`splash/${500 + index}`),
    target_type: 'CategoryTag',
    target_id: 301,
    skip_timer_seconds: 3,
    daily_cap: 1,
    cta_label: view.text(text('See check-ups', 'ดูแพ็กเกจตรวจสุขภาพ', 'Lihat check-up')),
    mini_app_name: view.text(name),
    logo_type: 'light',
  });
  const main: SplashScreenSchema = {
    id: 499,
    type: 'splash_screen',
    section_id: 'main_screen',
    image_url: view.picture('splash/499'),
    target_type: 'MobileWidget',
    target_id: 301,
    skip_timer_seconds: 3,
    daily_cap: 1,
    logo_type: 'light',
    swipe_cta: {
      title: view.text(text('Swipe up', 'ปัดขึ้น', 'Geser ke atas')),
      description: view.text(text('A week of smiles', 'สัปดาห์แห่งรอยยิ้ม', 'Pekan senyum')),
    },
  };
  return {
    main_screen: view.world.home.hasMainSplash ? main : null,
    ...Object.fromEntries(MINI_APPS.map((app, index) => [app[0], secondary(app, index)])),
  };
};

/** What people are shown below: all that is for sale, mixed, and the same mix for the same person. */
const feed = (view: View, seed: number, page: number | undefined) => {
  const chance = chanceOf(seed);
  const mixed = view.world.catalogue.packages
    .filter(({ isVisible }) => isVisible)
    .map((sold) => ({ sold, place: chance() }))
    .sort((a, b) => a.place - b.place)
    .map(({ sold }) => packageCard(view, sold));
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

export const homeAnswers: Answers = {
  getHome: ({ queries, view }) => {
    const { items, next_page } = feed(view, 1, queries.page);
    const isFirst = (queries.page ?? 1) === 1;
    return {
      data: items,
      meta: { next_page, ...(isFirst && { app_home_screen: { data: { attributes: layout(view) } } }) },
    };
  },
  getProfileRecommendations: ({ params, queries, view }) => {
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
                  .filter((sold) => sections.some(({ packageIds }) => packageIds.includes(sold.id)))
                  .slice(0, 6)
                  .map((sold) => compactCard(view, sold)),
              },
            },
          })),
        },
      },
    },
  }),
  getSplashScreen: ({ params, view }) => {
    const slots = Object.entries(splashScreens(view));
    return { data: slots.flatMap(([slot, splash]) => (slot === params.section_id && splash ? [splash] : [])) };
  },
};
