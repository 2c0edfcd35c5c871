import type { PharmacyChatStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { PharmacyChatScreen } from './pharmacy/PharmacyChatScreen';

export default stackOf<PharmacyChatStackParams>({ details: PharmacyChatScreen });
