import { type RouteProp, useRoute } from '@react-navigation/native';
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { useAvailableBranches } from '@/api/branches/useAvailableBranches';
import { itemsOf } from '@/api/itemsOf';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/moves';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { Listing } from '@/catalogue/Listing';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { nextPages } from '@/elements/lists/nextPages';
import { ModalHeader } from '@/elements/ModalHeader';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { VerticalFlatListLoader } from '@/elements/VerticalFlatListLoader';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ownerOf } from './ownerOf';

/** All branches of a brand, or all that have a package. */
export const BranchesModalScreen = () => {
  const { params } = useRoute<RouteProp<RootRoutes, 'branches_modal'>>();
  const { i18n } = useI18n();
  const brand_id = toOptionalNumber(params?.brand_id);
  const package_id = toOptionalNumber(params?.package_id);
  const owner = ownerOf(brand_id, package_id);
  const branches = useAvailableBranches(owner);
  useScreenEvent('branches');
  useOneSignalPageValueTrigger('branches');

  const { data, isRefetching } = branches;
  const numberOfBranches = formatNumber(data?.pages[0]?.meta?.total_count);

  const more = nextPages(branches);

  const list = (found: BranchDataItemSchema[]) => (
    <Listing name="list_products_branches_modal" isLeaving>
      <BranchesVerticalFlatList
        data={found}
        variant="secondary"
        {...more}
        isRefetching={more.isRefetching || isRefetching}
      />
    </Listing>
  );

  return (
    <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
      <ModalHeader title={i18n.t('texts.all_branches', { numberOfBranches })} onPressClose={goBack} />
      {owner ? (
        <WhenLoaded query={branches} loader={<VerticalFlatListLoader variant="transparent" />}>
          {({ pages }) => list(itemsOf(pages))}
        </WhenLoaded>
      ) : (
        list([])
      )}
      <PostHogScreenShot
        properties={{
          screen_name: 'branches',
          screen_type: 'branches',
          ...(brand_id && { brand_id }),
          ...(package_id && { package_id }),
        }}
      />
    </SafeAreaViewFixed>
  );
};

const { colors } = LightTheme;

export default BranchesModalScreen;
