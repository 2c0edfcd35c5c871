import type { LocalFile } from '@/platform/files/types';
import type { SpecialistId } from '../specialists';
import type { pageLinks } from './pageLinks';

/**
 * Parameters of all screens that links or other folders open. Links pass every value as a string: screens convert ids to numbers
 * themselves.
 */

type Id = number | string;
type Flag = boolean | string;

/** Parameters of a route with nested screens: which one to open, and with what parameters. */
export type NestedParams<Screens> =
  { [S in keyof Screens]: { screen: S; params?: Screens[S] } }[keyof Screens] | undefined;

export type TabsThParams = {
  tab_home: { url?: string; backgroundColor?: string } | undefined;
  tab_categories: { backgroundColor?: string } | undefined;
  tab_deals: { backgroundColor?: string } | undefined;
  tab_chat: undefined;
  tab_profile: undefined;
  tab_ai_tools: undefined;
};

export type TabsIndoParams = Pick<TabsThParams, 'tab_home'>;

export type BrandStackParams = { details: { id: Id; query?: string }; about: { id: Id } };
export type HighlightStackParams = { details: { id: Id; url?: string } };
export type ProductStackParams = { details: { id: Id } };
export type PharmacyChatStackParams = { details: { url?: string; id?: string } | undefined };
type CategoryDetailsParams = { id: Id; category_tag?: Flag; view?: string; query?: string };
export type CategoryStackParams = { details: CategoryDetailsParams };
export type BranchStackParams = { details: { id: Id; query?: string } };

export type SearchInputParams = {
  focus?: boolean;
  placeholder?: string;
  text?: string;
  tab?: string;
  view?: string;
  backToPrevScreen?: boolean;
};
type SearchResultParams = {
  text?: string;
  tab?: string;
  view?: string;
  productsQuery?: string;
  backToPrevScreen?: boolean;
};
export type SearchStackParams = { input: SearchInputParams | undefined; result: SearchResultParams | undefined };

type CartDetailsParams = { id?: string; status?: string; payment_method?: string | null };
export type CartStackParams = { details: CartDetailsParams | undefined };
export type ProfileStackParams = { settings: undefined; information: undefined };

type OrderListParams = { id?: string; status?: string; with_review?: boolean; is_booked?: boolean };
/** `id`: a bought item's slug. */
type OrderDetailsParams = { id: string };
type OrderOfflineDetailsParams = { id: string; source_order_item_slug?: string };
export type OrderStackParams = {
  list: OrderListParams | undefined;
  details: OrderDetailsParams;
  offline_details: OrderOfflineDetailsParams;
};

/** `id`: an order's slug. */
type PaymentDetailsParams = { id: string; status?: string };
export type PaymentStackParams = { details: PaymentDetailsParams };

type ReservationDetailsParams = {
  id?: string;
  mode?: string;
  branch_id?: Id;
  order_item_step_id?: Id;
  allow_same_day_booking?: boolean;
};
export type ReservationStackParams = { details: ReservationDetailsParams | undefined };

export type CreateOfflinePaymentParams = {
  branch_id?: Id;
  brand_id?: Id;
  /** A bill that exists already. */
  payment_id?: Id;
  /** The bought item's number, which requests call `associated_order_item_id`. */
  associated_order_id?: Id;
  /** The bought item's slug. */
  associated_order_item_id?: Id;
  order_item_step_id?: Id;
  consumption?: number;
  skipBranchSelection?: boolean;
  preventConsumptionChange?: boolean;
  isCouponAvailable?: boolean;
};
type OfflinePaymentDetailsParams = {
  /** An order's slug. */
  id: string;
  status?: string;
  source_order_item_slug?: string;
};
export type OfflinePaymentStackParams = {
  create: CreateOfflinePaymentParams | undefined;
  details: OfflinePaymentDetailsParams;
};
export type OfflineDiscountMapStackParams = { details: undefined };
type OfflineReservationDetailsParams = {
  coupon_id: Id;
  location_id?: Id;
  brand_id?: Id;
  selected_branch_id?: Id;
};
export type OfflineReservationStackParams = { details: OfflineReservationDetailsParams };

/** The page or item from which the chat was opened. */
export type ChatEntryContext = { type: string; data: { id?: Id; name: string; price?: number | null } };
export type ChatRouteParams = {
  message?: string;
  context?: ChatEntryContext;
  channel_url?: string;
  /** Sent once the chat is open. */
  initialFile?: LocalFile & { source: 'camera' | 'gallery' | 'file' };
};
export type ChatStackParams = Record<'details' | SpecialistId | 'ehr', ChatRouteParams | undefined>;

export type CalorieTrackerStackParams = { details: undefined; settings: undefined };
export type AirQualityStackParams = { tracker: undefined };
export type SpiritualWellnessStackParams = {
  home: undefined;
  forecast_details: { sign: string; type: 'daily' | 'monthly' };
  tarot: undefined;
  tarot_reading: undefined;
  personal_reading: undefined;
  personal_reading_report: undefined;
};
export type BabyCryAnalyzerStackParams = { home: undefined };
export type DrinkWaterReminderStackParams = { home: undefined };
export type PeriodTrackerStackParams = { home: undefined };
export type FaceSkinScannerStackParams = Record<keyof typeof pageLinks.face_skin_scanner.screens, undefined>;
export type EhrStackParams = { details: undefined };
/** The salon finder's other pages can't be opened from outside. */
export type SalonStackParams = { 'salon-seekers': undefined };
export type QuizStackParams = {
  details: { category_id?: Id; slug?: string } | undefined;
  /** The answers by the questions' keys. */
  result: { answers?: object; category_id?: Id; quiz_type?: string } | undefined;
};

export type PackagesModalParams = {
  brand_id?: Id;
  branch_id?: Id;
  category_id?: Id;
  section_id?: Id;
  category_tag_id?: Id;
  text?: string;
  query?: string;
};
export type BranchesModalParams = { brand_id?: Id; package_id?: Id };
export type ReviewsModalParams = {
  brand_id?: Id;
  package_id?: Id;
  review_type?: string;
  selected_review_id?: Id;
  sort?: 'usefulness' | 'created_at';
};
export type SignInModalParams = {
  tab?: 'sign_in' | 'choose_country' | 'obtain_information';
  source?: string;
  cart_route_key?: string;
};
export type FaqModalParams = { id: Id };
export type CouponsModalParams = {
  cart_id?: string;
  id?: Id;
  location_id?: Id;
  consumption?: Id;
  payment_id?: Id;
};
export type SectionFullInfoModalParams = { section_id: Id };
export type InstallmentsModalParams = { product_id?: Id; price?: Id };
export type CombinedCouponsModalParams = { sort?: 'online' | 'offline'; brand_id?: Id; location_id?: Id };
export type WebViewModalParams = {
  url?: string;
  chat_type?: string;
  chat_message?: string;
  full_screen?: boolean;
};
