/*
 * Default-exports a stack built by stackOf, whose one route, details, shows DiscountMapScreen.
 */
import type { OfflineDiscountMapStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { DiscountMapScreen } from './map/DiscountMapScreen';

export default stackOf<OfflineDiscountMapStackParams>({ details: DiscountMapScreen });
