import type { PharmacyChatStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { PharmacyChatScreen } from './pharmacy/PharmacyChatScreen';

export default createFeatureStack<PharmacyChatStackParams>({ details: PharmacyChatScreen });
