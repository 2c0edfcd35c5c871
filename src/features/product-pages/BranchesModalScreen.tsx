import { type RouteProp, useRoute } from '@react-navigation/native';
import { type BranchOwner, useAvailableBranches } from '@/api/branches/useAvailableBranches';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/moves';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ModalHeader } from '@/elements/ModalHeader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import './texts';

const ownerOf = (brand: number | undefined, sold: number | undefined): BranchOwner | undefined => {
  if (brand && !sold) return { brand };
  if (sold && !brand) return { package: sold };
};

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

  const { data, isPending, isRefetching, isFetchingNextPage, hasNextPage, fetchNextPage, refetch } = branches;
  const isError = branches.isError && !data;
  const numberOfBranches = data?.pages[0]?.meta?.total_count ?? 0;

  return (
    <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
      <ModalHeader title={i18n.t('texts.all_branches', { numberOfBranches })} onPressClose={goBack} />
      {isError ? (
        <NoContentPlaceholder variant="transparent" onPress={refetch} />
      ) : (
        <BranchesVerticalFlatList
          data={data?.pages.flatMap((page) => page.data)}
          variant="secondary"
          // Pending too while the position is looked for.
          isLoading={isPending && owner !== undefined}
          isRefetching={isFetchingNextPage || isRefetching}
          analyticsListId="list_products_branches_modal"
          analyticsListName="list_products_branches_modal"
          skipPressNavigation
          onEndReached={() => {
            if (hasNextPage && !isFetchingNextPage) fetchNextPage();
          }}
        />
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
