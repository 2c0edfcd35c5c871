/*
 * Maps each endpoint alias to a tuple: method, path, then an optional retry word and an optional
 * word for the format. Each entry that isn't a `get` states its retry word: "once", "manual_retry"
 * or "auto_retry". The fourth place holds "text-answer" or "form-data" and can't be reached
 * without the third, which is why the `get` that validates a coupon names a retry word too. `as
 * const` keeps the literal texts, from which the types at the end are derived, while `satisfies`
 * checks the table's shape without widening it.
 */
import type { Declarations, ServicePaths } from './declaration';

/**
 * Method and path of every marketplace endpoint by name. Their schemas are in `endpoints.ts`, which release builds never load.
 */
export const apiPaths = {
  // Search
  getSearchSuggestions: ['get', '/api/v3/search/suggestions'],
  getSearchSuggestionsRefresh: ['get', '/api/v3/search/suggestions/search_discovery'],
  getSearchSuggestionsQuery: ['get', '/api/v3/search/suggestions/search_autocomplete'],
  getSearchProductsQuery: ['get', '/api/v3/search/products'],
  getSearchBranchesQuery: ['get', '/api/v3/search/branches'],
  getSearchBrandsFiltersQuery: ['get', '/api/v3/search/filters'],
  getSearchBrandPackagesQuery: ['get', '/api/v3/search/brand/:brand_id'],
  getSearchBrandPackagesFiltersQuery: ['get', '/api/v3/search/filters/brand/:brand_id'],

  // Categories, shopping pages and category tags
  getCategories: ['get', '/api/v3/categories'],
  getCategoryBrandsFilters: ['get', '/api/v3/shopping_pages/:id/filters'],
  getCategoryBrands: ['get', '/api/v3/shopping_pages/:id/brands'],
  getCategoryTagBrandsFilters: ['get', '/api/v3/category_tags/:id/filters'],
  getCategoryTagBrands: ['get', '/api/v3/category_tags/:id/brands'],
  getCategoryBrandsBrandPackagesFilters: ['get', '/api/v3/shopping_pages/:id/filters/brand/:brand_id'],
  getCategoryTagBrandsBrandPackagesFilters: ['get', '/api/v3/category_tags/:id/filters/brand/:brand_id'],
  getCategoryBrandsBrandPackages: ['get', '/api/v3/shopping_pages/:id/brands/:brand_id/packages'],
  getCategoryTagBrandsBrandPackages: ['get', '/api/v3/category_tags/:id/brands/:brand_id/packages'],
  getCategoryBrandsTags: ['get', '/api/v3/shopping_pages/:id/tags'],
  getCategoryBrandsSelectedBrands: ['get', '/api/v3/shopping_pages/:id/selected_brands'],
  getCategoryBrandsBanners: ['get', '/api/v3/shopping_pages/:id/banners'],

  // Signing in and the user
  authRegistration: ['post', '/api/v3/registrations', 'manual_retry'],
  authSendOtp: ['get', '/api/v3/logins/:mobile/send_otp'],
  authCheckOtp: ['get', '/api/v3/logins/:mobile/check_otp'],
  authLogout: ['delete', '/api/v3/logins/:mobile', 'manual_retry'],
  getUser: ['get', '/api/v3/users/:id'],
  updateUserInfo: ['put', '/api/v3/users/:id', 'auto_retry'],
  userSendOtp: ['get', '/api/v3/users/:id/send_otp'],

  // Brands
  getBrand: ['get', '/api/v3/brands/:id'],
  getBrandPackagesFilters: ['get', '/api/v3/brands/:id/packages_filters'],
  getBrandReviews: ['get', '/api/v3/brands/:id/reviews'],
  getBrandInfo: ['get', '/api/v3/brands/:id/brand_info'],
  getBrandBanners: ['get', '/api/v3/brands/:id/banners'],
  getBrandBranches: ['get', '/api/v3/brands/:id/available_branches'],

  // Packages and their add-ons
  getProduct: ['get', '/api/v3/packages/:id'],
  getProductReviews: ['get', '/api/v3/packages/:id/package_reviews'],
  getProductPreviews: ['get', '/api/v3/packages/:id/previews'],
  getProductFrequentlyAskedQuestions: ['get', '/api/v3/packages/:id/frequently_asked_questions'],
  askQuestion: ['post', '/api/v3/packages/:id/frequently_asked_questions', 'once'],
  getProductBranches: ['get', '/api/v3/packages/:id/available_branches'],
  getProductInstallments: ['get', '/api/v3/packages/:id/installments'],
  getProductCartBranches: ['get', '/api/v3/packages/:id/locations'],
  getProductCartRelatedProducts: ['get', '/api/v3/packages/:id/related_packages'],
  getProductOptions: ['get', '/api/v3/packages/:id/package_addons'],
  getProductOptionInfo: ['get', '/api/v3/packages/:package_id/package_addons/:id'],
  getRemovedProductOptions: ['get', '/api/v3/carts/:cart_url/removed_package_addons'],
  deleteRemovedProductOptions: ['delete', '/api/v3/carts/:cart_url/removed_package_addons/:package_id', 'auto_retry'],

  // Coupons
  getCombinedCoupons: ['get', '/api/v3/combined_coupons'],
  getCartsCoupons: ['get', '/api/v3/carts/:cart_id/coupons'],
  getOfflineCoupons: ['get', '/api/v3/offline_payments/locations/:location_id/coupons'],
  getCouponOnlineDetails: ['get', '/api/v3/carts/:cart_id/coupons/:coupon_id/details'],
  getCombinedCouponDetails: ['get', '/api/v3/combined_coupons/:coupon_id/details'],
  getCouponOfflineDetails: ['get', '/api/v3/offline_payments/locations/:location_id/coupons/:coupon_id/details'],
  getBrandCouponOfflineDetails: ['get', '/api/v3/brands/:brand_id/coupon_details/:coupon_id'],
  getBranchCouponOfflineDetails: ['get', '/api/v3/branches/:branch_id/coupon_details/:coupon_id'],
  changeCombinedCouponStatus: ['post', '/api/v3/combined_coupons/:combined_coupon_id/change_status', 'once'],
  changeCartsCouponStatus: ['post', '/api/v3/carts/:cart_id/coupons/:coupon_id/change_status', 'once'],
  searchCoupon: ['post', '/api/v3/general_coupons/by_promocode', 'auto_retry'],
  changeOfflinePaymentCouponStatus: [
    'post',
    '/api/v3/offline_payments/locations/:location_id/coupons/:coupon_id/change_status',
    'once',
  ],

  // Branches, home, recommendations and deals
  getBranch: ['get', '/api/v3/branches/:id'],
  getBranchPackagesFilters: ['get', '/api/v3/branches/:id/packages_filters'],
  getBranchPackages: ['get', '/api/v3/branches/:id/packages'],
  getHome: ['get', '/api/v3/home'],
  getOfflineDiscountBranch: ['get', '/api/v3/home/discount_branches'],
  getProfileRecommendations: ['get', '/api/v3/profile/:id/recommendations'],
  getDiscover: ['get', '/api/v3/discover'],

  // Carts
  getCart: ['get', '/api/v3/carts/:id'],
  createCart: ['post', '/api/v3/carts', 'manual_retry'],
  updateCart: ['put', '/api/v3/current_cart', 'manual_retry'],
  /** Not used yet. */
  deleteCart: ['delete', '/api/v3/carts/:id', 'auto_retry'],
  updatePackageCart: ['put', '/api/v3/carts/:id/packages/:package_id', 'once'],
  deletePackageCart: ['delete', '/api/v3/carts/:id/packages/:package_id', 'once'],
  updateBrandCart: ['put', '/api/v3/carts/:id/brands/:brand_id', 'auto_retry'],
  getCurrentCart: ['get', '/api/v3/current_cart'],
  updatePackageOptionsOrBranchCart: ['put', '/api/v3/carts/:id/carts_packages/:package_id', 'auto_retry'],
  getCartQuantity: ['get', '/api/v3/carts/:url/quantity'],

  // Orders and the appointments of their items
  getOrders: ['get', '/api/v3/orders'],
  getOrder: ['get', '/api/v3/orders/:id'],
  createOrder: ['post', '/api/v3/orders', 'once'],
  getOrderItem: ['get', '/api/v3/order_items/:id'],
  getOfflineOrderItem: ['get', '/api/v3/offline_order_items/:id'],
  getFreebieImages: ['get', '/api/v3/order_items/:url/freebie_images'],
  getReservationItemNew: ['get', '/api/v3/order_items/:id/appointment/new'],
  getReservationItem: ['get', '/api/v3/order_items/:id/appointment'],
  reservationItemCreate: ['post', '/api/v3/order_items/:id/appointment', 'once', 'text-answer'],
  createReservationFeedback: ['post', '/api/v3/order_items/:id/appointment/feedback', 'manual_retry', 'text-answer'],
  skipComplexJourneySteps: ['post', '/api/v3/order_items/:order_item_url/skip_steps', 'auto_retry'],

  // Highlights, sections and installments
  getHighlights: ['get', '/api/v3/highlight/:id'],
  getSectionPackages: ['get', '/api/v3/sections/:id/packages'],
  getSectionFullInfo: ['get', '/api/v3/sections/:id/full_info'],
  getInstallments: ['get', '/api/v3/installments'],
  getInstallmentsPackages: ['get', '/api/v3/installments/packages'],

  // Walk-in payments, shop links and walk-in appointments
  getOfflinePaymentNearestLocation: ['get', '/api/v3/offline_payments/locations/nearest'],
  getOfflinePaymentLocations: ['get', '/api/v3/offline_payments/locations'],
  createOfflinePayment: ['post', '/api/v3/offline_payments', 'manual_retry'],
  updateOfflinePayment: ['patch', '/api/v3/offline_payments/:id', 'auto_retry', 'form-data'],
  getOfflinePayment: ['get', '/api/v3/offline_payments/:id'],
  createOfflinePaymentOrder: ['post', '/api/v3/offline_payments/:id/orders', 'once'],
  getMapping: ['post', '/api/v3/mapping', 'auto_retry'],
  getOfflineReservationBranches: ['get', '/api/v3/appointment_questionnaires/branches'],
  getOfflineReservationValidateCoupon: [
    'get',
    '/api/v3/appointment_questionnaires/validate_coupon',
    'auto_retry',
    'text-answer',
  ],
  createOfflineAppointmentItem: [
    'post',
    '/api/v3/appointment_questionnaires/book_clinic',
    'manual_retry',
    'text-answer',
  ],
  createOfflineAppointmentItemCreate: ['post', '/api/v3/appointment_questionnaires', 'once', 'text-answer'],

  // Splash screens, quiz and pharmacy chat
  /** Not used yet. */
  getSplashScreen: ['get', '/api/v3/splash_screens/:section_id'],
  getQuizSearchBrands: ['get', '/api/v3/quiz_search'],
  getDentalQuiz: ['get', '/api/v3/dental_quiz'],
  getPharmacyChat: ['post', '/api/v3/pharmacy_chat/session', 'manual_retry'],
  reportPharmacyProblem: ['post', '/api/v3/pharmacy_chat/report', 'once'],
} as const satisfies ServicePaths;

/**
 * Holds the literal tuples, so `ApiPaths['getCart']` is `readonly ['get', '/api/v3/carts/:id']`. A
 * path alone doesn't identify an entry: `getProductFrequentlyAskedQuestions` and `askQuestion`
 * share one and differ by method. A filled address can also fit two patterns:
 * `/api/v3/offline_payments/locations` matches its own entry and `/api/v3/offline_payments/:id`.
 * The alias doesn't tell the method either, as `getMapping` and `getPharmacyChat` are posts. Names
 * after a colon vary for similar things, such as `:id`, `:cart_id`, `:cart_url` and `:url` in cart
 * paths, so take them from the entry in question.
 */
export type ApiPaths = typeof apiPaths;
/**
 * The union of the table's keys, so a new entry extends it by itself. Renaming an alias makes the
 * compiler reject the old name in objects such as `packageEndpoints`, because `satisfies` refuses
 * unknown keys. The reverse isn't caught there: `EndpointDeclarations` is partial, so that each
 * domain can declare its own share, and an alias without schemas raises no error from that check.
 * When adding an endpoint, add the tuple here first and then its entry in the domain's
 * `endpoints.ts`.
 */
export type EndpointAlias = keyof ApiPaths;

/** For the schemas of one domain: `export const cartEndpoints = { getCart: {...} } satisfies EndpointDeclarations`. */
export type EndpointDeclarations = Partial<Declarations<ApiPaths>>;
