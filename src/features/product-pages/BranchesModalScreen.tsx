import { type RouteProp, useRoute } from '@react-navigation/native';
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { useAvailableBranches } from '@/api/branches/useAvailableBranches';
import { itemsOf } from '@/api/itemsOf';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { Listing } from '@/catalogue/Listing';
import { withCount } from '@/catalogue/withCount';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ListPage } from './ListPage';
import { ownerOf } from './ownerOf';

/** All branches of a brand, or all that offer a package. */
export const BranchesModalScreen = () => {
  const { params } = useRoute<RouteProp<RootRoutes, 'branches_modal'>>();
  const { i18n } = useI18n();
  const brand_id = toOptionalNumber(params?.brand_id) || undefined;
  const package_id = toOptionalNumber(params?.package_id) || undefined;
  const owner = ownerOf(brand_id, package_id);
  const branches = useAvailableBranches(owner);
  const count = branches.data?.pages[0]?.meta?.total_count;

  const list = (found: BranchDataItemSchema[]) => (
    <Listing name="list_products_branches_modal" closesOnChoice>
      <BranchesVerticalFlatList {...refreshableListProps(branches)} data={found} variant="secondary" />
    </Listing>
  );

  return (
    <ListPage name="branches" title={withCount(i18n.t('texts.all_branches'), count)} ids={{ brand_id, package_id }}>
      {owner ? (
        <WhenLoaded query={branches} loader={<VerticalFlatListLoader variant="transparent" />}>
          {({ pages }) => list(itemsOf(pages))}
        </WhenLoaded>
      ) : (
        list([])
      )}
    </ListPage>
  );
};

export default BranchesModalScreen;
