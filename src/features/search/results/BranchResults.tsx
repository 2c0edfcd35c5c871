import { itemsOf } from '@/api/itemsOf';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { nextPages } from '@/elements/lists/nextPages';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranches } from './api/useSearchBranches';

const LIST = 'list_products_search_branches';

/** The branches that have what was searched for. */
export const BranchResults = ({ text }: { text: string }) => {
  const branches = useSearchBranches(text);
  const { pages = [] } = branches.data ?? {};
  useAppsFlyerBranchesListView({ branches: itemsOf([pages[0]]) });
  const more = nextPages(branches);
  return (
    <BranchesVerticalFlatList
      {...more}
      data={itemsOf(pages)}
      isLoading={branches.isPending}
      isRefetching={more.isRefetching || branches.isRefetching}
      textParam={text}
      analyticsListId={LIST}
      analyticsListName={LIST}
    />
  );
};
