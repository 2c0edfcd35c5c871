import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';

type AndroidMarket = 'google' | 'amazon' | 'samsung' | 'huawei';

const GOOGLE = 'market://details?id={packageName}';

/** Each store's own link to an app's page. Where a store has none of its own, Google's is understood. */
const ANDROID_MARKET_URLS: Partial<Record<AndroidMarket, string>> = {
  google: GOOGLE,
  amazon: 'amzn://apps/android?p={packageName}',
  samsung: 'samsungapps://ProductDetail/{packageName}',
};

type Input = { androidPackageName?: string; androidMarket?: AndroidMarket };

/** Answers whether the store's page could be opened. */
export const openStoreForReview = async ({ androidPackageName, androidMarket = 'google' }: Input) => {
  if (!androidPackageName) return false;
  const url = (ANDROID_MARKET_URLS[androidMarket] ?? GOOGLE).replace('{packageName}', androidPackageName);
  try {
    if (!(await canOpenLink(url))) return false;
    await openLink(url);
    return true;
  } catch (error) {
    reportError(error);
    return false;
  }
};
