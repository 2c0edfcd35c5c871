import type { BranchStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { BranchDetailsScreen } from './branch/BranchDetailsScreen';

export default createFeatureStack<BranchStackParams>({ details: BranchDetailsScreen });
