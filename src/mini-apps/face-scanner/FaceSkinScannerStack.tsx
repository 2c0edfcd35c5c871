import type { ReactElement } from 'react';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { FaceSkinScannerBabyGeneratorScreen } from './baby/FaceSkinScannerBabyGeneratorScreen';
import { FaceSkinScannerPKComparisonScreen } from './faces/FaceSkinScannerPKComparisonScreen';
import { FaceSkinScannerHomeScreen } from './home/FaceSkinScannerHomeScreen';
import { FaceSkinScannerSingleScanScreen } from './skin/FaceSkinScannerSingleScanScreen';
import { transforms } from './transforms/catalogue/transforms';
import { GenericTransformScreen } from './transforms/GenericTransformScreen';
import type { TransformFeatureConfig } from './transforms/transformFeature';

const transformPages = Object.fromEntries(
  Object.values(transforms).map((config) => [config.featureName, () => <GenericTransformScreen config={config} />]),
) as Record<TransformFeatureConfig['featureName'], () => ReactElement>;

export default createFeatureStack<FaceSkinScannerStackParams>({
  home: FaceSkinScannerHomeScreen,
  single_scan: FaceSkinScannerSingleScanScreen,
  pk_comparison: FaceSkinScannerPKComparisonScreen,
  baby_generator: FaceSkinScannerBabyGeneratorScreen,
  ...transformPages,
});
