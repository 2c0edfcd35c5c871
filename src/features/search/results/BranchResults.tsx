import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { nextPages } from '@/elements/lists/nextPages';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranches } from './api/useSearchBranches';

const LIST = 'list_products_search_branches';

/** The branches that have what was searched for. */
export const BranchResults = ({ text }: { text: string }) => {
  const branches = useSearchBranches(text);
  const { pages = [] } = branches.data ?? {};
  useAppsFlyerBranchesListView({ branches: pages[0]?.data });
  const more = nextPages(branches);
  return (
    <BranchesVerticalFlatList
      {...more}
      data={pages.flatMap((page) => page.data)}
      isLoading={branches.isPending}
      isRefetching={more.isRefetching || branches.isRefetching}
      textParam={text}
      analyticsListId={LIST}
      analyticsListName={LIST}
    />
  );
};
