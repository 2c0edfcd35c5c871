import { itemsOf } from '@/api/itemsOf';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { Listing } from '@/catalogue/Listing';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranchesList } from './api/useSearchBranchesList';

export const SearchResultBranchesListTab = ({ text }: { text: string }) => {
  const branches = useSearchBranchesList(text);
  const { pages = [] } = branches.data ?? {};
  useAppsFlyerBranchesListView({ branches: itemsOf([pages[0]]) });
  return (
    <Listing name="list_products_search_branches">
      <BranchesVerticalFlatList
        {...refreshableListProps(branches)}
        data={itemsOf(pages)}
        isLoading={branches.isPending}
        textParam={text}
      />
    </Listing>
  );
};
