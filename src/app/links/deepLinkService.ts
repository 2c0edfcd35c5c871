import { apiClient } from '@/api/client/apiClient';
import { queryClient } from '@/api/queryClient';
import { BRANCH_HOSTS, LINKING_PREFIX, ONELINK_HOSTS, SHOP_DOMAIN } from '@/base/config';
import { mapShopLinkToDeepLink } from '@/base/routes/mapShopLinkToDeepLink';
import { appsFlyer } from '@/platform/appsflyer/appsFlyer';
import { branchSdk } from '@/platform/branch/branchSdk';
import { getLaunchLink, onLink } from '@/platform/links/links';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { captureBranchDeepLinkOpen } from './captureBranchDeepLinkOpen';
import { createDeepLinkService } from './createDeepLinkService';

export const deepLinkService = createDeepLinkService(
  {
    prefix: LINKING_PREFIX,
    shopDomain: SHOP_DOMAIN,
    oneLinkHosts: ONELINK_HOSTS,
    branchHosts: BRANCH_HOSTS,
  },
  {
    links: { getLaunchLink, onLink },
    branch: branchSdk,
    appsFlyer,
    mapShopLink: (url) =>
      queryClient.fetchQuery({
        queryKey: ['mapping', url],
        queryFn: () => apiClient.post('/api/v3/mapping', [{ url }]),
      }),
    toAppLink: mapShopLinkToDeepLink,
    captureBranchOpen: captureBranchDeepLinkOpen,
    store: keyValueStore,
  },
);
