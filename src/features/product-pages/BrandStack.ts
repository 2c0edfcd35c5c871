import type { BrandStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { BrandAboutScreen } from './brand/BrandAboutScreen';
import { BrandDetailsScreen } from './brand/BrandDetailsScreen';

export default stackOf<BrandStackParams>({ details: BrandDetailsScreen, about: BrandAboutScreen });
