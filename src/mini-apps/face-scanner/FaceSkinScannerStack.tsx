import type { ReactElement } from 'react';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { FaceSkinScannerBabyGeneratorScreen } from './baby/FaceSkinScannerBabyGeneratorScreen';
import { FaceSkinScannerPKComparisonScreen } from './faces/FaceSkinScannerPKComparisonScreen';
import { FaceSkinScannerHomeScreen } from './home/FaceSkinScannerHomeScreen';
import { FaceSkinScannerSingleScanScreen } from './skin/FaceSkinScannerSingleScanScreen';
import { transforms } from './transforms/catalogue/transforms';
import { GenericTransformScreen } from './transforms/GenericTransformScreen';
import type { TransformFeature } from './transforms/transformFeature';

const transformPages = Object.fromEntries(
  Object.values(transforms).map((config) => [config.featureName, () => <GenericTransformScreen config={config} />]),
) as Record<TransformFeature['featureName'], () => ReactElement>;

export default stackOf<FaceSkinScannerStackParams>({
  home: FaceSkinScannerHomeScreen,
  single_scan: FaceSkinScannerSingleScanScreen,
  pk_comparison: FaceSkinScannerPKComparisonScreen,
  baby_generator: FaceSkinScannerBabyGeneratorScreen,
  ...transformPages,
});
