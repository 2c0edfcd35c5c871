import type * as Params from './params';

/** Routes that both country builds register. */
type SharedRoutes = {
  chat: Params.Opens<Params.ChatStackParams>;
  calorie_tracker: Params.Opens<Params.CalorieTrackerStackParams>;
  air_quality: Params.Opens<Params.AirQualityStackParams>;
  spiritual_wellness: Params.Opens<Params.SpiritualWellnessStackParams>;
  baby_cry_analyzer: Params.Opens<Params.BabyCryAnalyzerStackParams>;
  drink_water_reminder: Params.Opens<Params.DrinkWaterReminderStackParams>;
  period_tracker: Params.Opens<Params.PeriodTrackerStackParams>;
  face_skin_scanner: Params.Opens<Params.FaceSkinScannerStackParams>;
  ehr: Params.Opens<Params.EhrStackParams>;
  not_found: undefined;
  web_view_modal: Params.WebViewModalParams | undefined;
  coming_soon_modal: undefined;
};

/** The Thai build: the whole shop. */
export type RootRoutes = SharedRoutes & {
  tabs: Params.Opens<Params.TabsThParams>;
  brand: Params.Opens<Params.BrandStackParams>;
  highlight: Params.Opens<Params.HighlightStackParams>;
  product: Params.Opens<Params.ProductStackParams>;
  pharmacy_chat: Params.Opens<Params.PharmacyChatStackParams>;
  category: Params.Opens<Params.CategoryStackParams>;
  branch: Params.Opens<Params.BranchStackParams>;
  search: Params.Opens<Params.SearchStackParams>;
  cart: Params.Opens<Params.CartStackParams>;
  profile: Params.Opens<Params.ProfileStackParams>;
  order: Params.Opens<Params.OrderStackParams>;
  payment: Params.Opens<Params.PaymentStackParams>;
  reservation: Params.Opens<Params.ReservationStackParams>;
  offline_payment: Params.Opens<Params.OfflinePaymentStackParams>;
  offline_discount_map: Params.Opens<Params.OfflineDiscountMapStackParams>;
  offline_reservation: Params.Opens<Params.OfflineReservationStackParams>;
  salon: Params.Opens<Params.SalonStackParams>;
  quiz: Params.Opens<Params.QuizStackParams>;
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
export type RootIndoRoutes = SharedRoutes & { tabs: Params.Opens<Params.TabsIndoParams> };

export type RouteName = keyof RootRoutes;
