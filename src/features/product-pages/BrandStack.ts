import type { BrandStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { BrandAboutScreen } from './brand/BrandAboutScreen';
import { BrandDetailsScreen } from './brand/BrandDetailsScreen';

export default createFeatureStack<BrandStackParams>({ details: BrandDetailsScreen, about: BrandAboutScreen });
