import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { onCartReplaced } from '@/api/cart/cartReplacement';
import { setRouteLoaders } from '@/base/routes/preloadRoute';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { navigatorDefaults } from '@/elements/navigatorDefaults';
import { ComingSoonModalScreen } from '../modals/ComingSoonModalScreen';
import { PaymentWatcher } from '../notifications/PaymentWatcher';
import { useAppInstalledEvent } from '../notifications/useAppInstalledEvent';
import { useNotificationHandler } from '../notifications/useNotificationHandler';
import { type PageLoaders, screensOf } from './lazyScreen';
import { NotFoundScreen } from './NotFoundScreen';
import { sharedPages } from './sharedPages';
import { TabsTh } from './TabsTh';
import { updateOpenCartPages } from './updateOpenCartPages';

const pages = {
  brand: () => import('@/features/product-pages/BrandStack'),
  highlight: () => import('@/features/home/HighlightStack'),
  product: () => import('@/features/product-pages/ProductStack'),
  pharmacy_chat: () => import('@/features/chat/PharmacyChatStack'),
  category: () => import('@/features/search/CategoryStack'),
  branch: () => import('@/features/product-pages/BranchStack'),
  search: () => import('@/features/search/SearchStack'),
  cart: () => import('@/features/cart/CartStack'),
  profile: () => import('@/features/account/ProfileStack'),
  order: () => import('@/features/orders/OrderStack'),
  payment: () => import('@/features/cart/PaymentStack'),
  reservation: () => import('@/features/orders/ReservationStack'),
  offline_payment: () => import('@/features/walk-in/OfflinePaymentStack'),
  offline_discount_map: () => import('@/features/walk-in/OfflineDiscountMapStack'),
  offline_reservation: () => import('@/features/walk-in/OfflineReservationStack'),
  ...sharedPages,
  salon: () => import('@/mini-apps/salon/SalonStack'),
  quiz: () => import('@/features/search/QuizStack'),
};

const modals = {
  packages_modal: () => import('@/features/product-pages/PackagesModalScreen'),
  branches_modal: () => import('@/features/product-pages/BranchesModalScreen'),
  reviews_modal: () => import('@/features/product-pages/ReviewsModalScreen'),
  sign_in_modal: () => import('@/features/account/SignInModalScreen'),
  faq_modal: () => import('@/features/product-pages/FaqModalScreen'),
  coupons_modal: () => import('@/features/cart/CouponsModalScreen'),
  section_full_info_modal: () => import('@/app/modals/HighlightSectionFullInfoModal'),
  installments_modal: () => import('@/features/cart/InstallmentsScreen'),
  combined_coupons_modal: () => import('@/features/cart/CombinedCouponsModalScreen'),
  web_view_modal: () => import('@/app/webPages/WebViewModalScreen'),
  web_view_full_screen_modal: () => import('@/app/webPages/WebViewModalScreen'),
};

setRouteLoaders({ ...pages, ...modals } satisfies PageLoaders<RootRoutes>);
onCartReplaced(updateOpenCartPages);

const pageScreens = screensOf(pages);
const modalScreens = screensOf(modals);

const PRESENTATIONS: Partial<Record<keyof typeof modals, 'transparentModal' | 'fullScreenModal'>> = {
  installments_modal: 'transparentModal',
  web_view_full_screen_modal: 'fullScreenModal',
};

const Stack = createNativeStackNavigator<RootRoutes>();

const RootStack = () => {
  useNotificationHandler();
  useAppInstalledEvent();

  return (
    <>
      <PaymentWatcher />
      <Stack.Navigator initialRouteName="tabs" {...navigatorDefaults}>
        <Stack.Screen name="tabs" component={TabsTh} />
        {pageScreens.map(({ name, component }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={name === 'search' ? { animation: 'none' } : undefined}
          />
        ))}
        <Stack.Screen name="not_found" component={NotFoundScreen} />
        {modalScreens.map(({ name, component }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={{ presentation: PRESENTATIONS[name] ?? 'modal' }}
          />
        ))}
        <Stack.Screen name="coming_soon_modal" component={ComingSoonModalScreen} options={{ presentation: 'modal' }} />
      </Stack.Navigator>
    </>
  );
};

export default RootStack;
