import { SPECIALIST_IDS } from '../specialists';
import { faceTransforms } from './faceTransforms';

/** Screens whose path is their name. */
const named = <S extends string>(...screens: S[]) =>
  Object.fromEntries(screens.map((screen) => [screen, screen])) as Record<S, S>;

const withMessage = <S extends string>(...screens: S[]) =>
  Object.fromEntries(screens.map((screen) => [screen, `${screen}/:message?`])) as Record<S, string>;

/** The path of each page in app links. `(\\d+)`: the page needs a numeric id. */
export const pageLinks = {
  tabs: {
    path: '',
    initialRouteName: 'tab_home',
    screens: {
      tab_home: 'tab_home/:url?',
      ...named('tab_categories', 'tab_deals', 'tab_chat', 'tab_profile'),
    },
  },
  brand: { path: 'brand', screens: { details: 'details/:id(\\d+)', about: 'about/:id(\\d+)' } },
  pharmacy_chat: { path: 'pharmacy_chat', screens: { details: 'details/:id' } },
  product: { path: 'product', screens: { details: 'details/:id(\\d+)' } },
  category: { path: 'category', screens: { details: 'details/:id(\\d+)/:category_tag?/:view?' } },
  branch: { path: 'branch', screens: { details: 'details/:id(\\d+)' } },
  highlight: { path: 'highlight', screens: { details: 'details/:id(\\d+)/:url?' } },
  search: {
    path: 'search',
    initialRouteName: 'input',
    screens: { input: 'input', result: 'result/:text/:tab?/:view?' },
  },
  cart: {
    path: 'cart',
    initialRouteName: 'details',
    screens: { details: 'details/:id/:status?/:payment_method?' },
  },
  profile: { path: 'profile', initialRouteName: 'settings', screens: named('settings', 'information') },
  order: {
    path: 'order',
    screens: { list: 'list/:id?/:status?', details: 'details/:id', offline_details: 'offline_details/:id' },
  },
  reservation: { path: 'reservation', screens: { details: 'details/:id/:mode?' } },
  payment: { path: 'payment', screens: { details: 'details/:id/:status?' } },
  offline_payment: { path: 'offline_payment', screens: { details: 'details/:id/:status?' } },
  offline_reservation: {
    path: 'offline_reservation',
    screens: { details: 'details/:coupon_id/:location_id?/:brand_id?' },
  },
  offline_discount_map: { path: 'offline_discount_map', screens: named('details') },
  chat: {
    path: 'chat',
    screens: withMessage('details', ...SPECIALIST_IDS),
  },
  calorie_tracker: { path: 'calorie_tracker', screens: named('details') },
  air_quality: { path: 'air_quality', screens: named('tracker') },
  spiritual_wellness: { path: 'spiritual_wellness', screens: named('home', 'tarot', 'personal_reading') },
  baby_cry_analyzer: { path: 'baby_cry_analyzer', screens: named('home') },
  drink_water_reminder: { path: 'drink_water_reminder', screens: named('home') },
  period_tracker: { path: 'period_tracker', screens: named('home') },
  face_skin_scanner: {
    path: 'face_skin_scanner',
    screens: named('home', 'single_scan', 'pk_comparison', 'baby_generator', ...Object.values(faceTransforms)),
  },
  ehr: { path: 'ehr', screens: named('details') },
  quiz: { path: 'quiz', screens: { details: 'details/:category_id(\\d+)' } },
  packages_modal: 'packages_modal/:brand_id/:branch_id/:category_id/:section_id/:category_tag_id',
  branches_modal: 'branches_modal/:brand_id/:package_id',
  coupons_modal: 'coupons_modal/:cart_id/:location_id?/:consumption?/:payment_id?',
  combined_coupons_modal: 'combined_coupons_modal/:sort/:brand_id?/:location_id?',
  sign_in_modal: 'sign_in',
  web_view_modal: 'web_view_modal/:url',
  web_view_full_screen_modal: 'web_view_full_screen_modal/:url',
  section_full_info_modal: 'section_full_info_modal/:section_id(\\d+)',
  not_found: '*',
} as const;
