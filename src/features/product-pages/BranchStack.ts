import type { BranchStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { BranchDetailsScreen } from './branch/BranchDetailsScreen';

export default stackOf<BranchStackParams>({ details: BranchDetailsScreen });
