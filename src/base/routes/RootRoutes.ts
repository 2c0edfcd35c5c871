import type * as Params from './params';

/** Routes that both country builds register. */
type SharedRoutes = {
  chat: Params.NestedParams<Params.ChatStackParams>;
  calorie_tracker: Params.NestedParams<Params.CalorieTrackerStackParams>;
  air_quality: Params.NestedParams<Params.AirQualityStackParams>;
  spiritual_wellness: Params.NestedParams<Params.SpiritualWellnessStackParams>;
  baby_cry_analyzer: Params.NestedParams<Params.BabyCryAnalyzerStackParams>;
  drink_water_reminder: Params.NestedParams<Params.DrinkWaterReminderStackParams>;
  period_tracker: Params.NestedParams<Params.PeriodTrackerStackParams>;
  face_skin_scanner: Params.NestedParams<Params.FaceSkinScannerStackParams>;
  ehr: Params.NestedParams<Params.EhrStackParams>;
  not_found: undefined;
  web_view_modal: Params.WebViewModalParams | undefined;
  coming_soon_modal: undefined;
};

/** The Thai build: the whole shop. */
export type RootRoutes = SharedRoutes & {
  tabs: Params.NestedParams<Params.TabsThParams>;
  brand: Params.NestedParams<Params.BrandStackParams>;
  highlight: Params.NestedParams<Params.HighlightStackParams>;
  product: Params.NestedParams<Params.ProductStackParams>;
  pharmacy_chat: Params.NestedParams<Params.PharmacyChatStackParams>;
  category: Params.NestedParams<Params.CategoryStackParams>;
  branch: Params.NestedParams<Params.BranchStackParams>;
  search: Params.NestedParams<Params.SearchStackParams>;
  cart: Params.NestedParams<Params.CartStackParams>;
  profile: Params.NestedParams<Params.ProfileStackParams>;
  order: Params.NestedParams<Params.OrderStackParams>;
  payment: Params.NestedParams<Params.PaymentStackParams>;
  reservation: Params.NestedParams<Params.ReservationStackParams>;
  offline_payment: Params.NestedParams<Params.OfflinePaymentStackParams>;
  offline_discount_map: Params.NestedParams<Params.OfflineDiscountMapStackParams>;
  offline_reservation: Params.NestedParams<Params.OfflineReservationStackParams>;
  salon: Params.NestedParams<Params.SalonStackParams>;
  quiz: Params.NestedParams<Params.QuizStackParams>;
  packages_modal: Params.PackagesModalParams | undefined;
  branches_modal: Params.BranchesModalParams | undefined;
  reviews_modal: Params.ReviewsModalParams | undefined;
  sign_in_modal: Params.SignInModalParams | undefined;
  faq_modal: Params.FaqModalParams;
  coupons_modal: Params.CouponsModalParams | undefined;
  section_full_info_modal: Params.SectionFullInfoModalParams;
  installments_modal: Params.InstallmentsModalParams | undefined;
  combined_coupons_modal: Params.CombinedCouponsModalParams | undefined;
  web_view_full_screen_modal: Params.WebViewModalParams | undefined;
};

/** The Indonesian build: health tools and chat, no shop. */
export type RootIndoRoutes = SharedRoutes & { tabs: Params.NestedParams<Params.TabsIndoParams> };

export type RouteName = keyof RootRoutes;
