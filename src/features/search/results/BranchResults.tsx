import { itemsOf } from '@/api/itemsOf';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { Listing } from '@/catalogue/Listing';
import { allPages } from '@/elements/lists/nextPages';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranches } from './api/useSearchBranches';

/** The branches that have what was searched for. */
export const BranchResults = ({ text }: { text: string }) => {
  const branches = useSearchBranches(text);
  const { pages = [] } = branches.data ?? {};
  useAppsFlyerBranchesListView({ branches: itemsOf([pages[0]]) });
  return (
    <Listing name="list_products_search_branches">
      <BranchesVerticalFlatList
        {...allPages(branches)}
        data={itemsOf(pages)}
        isLoading={branches.isPending}
        textParam={text}
      />
    </Listing>
  );
};
