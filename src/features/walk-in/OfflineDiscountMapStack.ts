/*
 * Default-exports a stack built by createFeatureStack, whose one route, details, shows
 * OfflineDiscountMapScreen.
 */
import type { OfflineDiscountMapStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { OfflineDiscountMapScreen } from './map/OfflineDiscountMapScreen';

export default createFeatureStack<OfflineDiscountMapStackParams>({ details: OfflineDiscountMapScreen });
