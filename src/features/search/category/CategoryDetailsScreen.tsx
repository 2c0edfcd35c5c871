import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import type { CategoryStackParams } from '@/base/routes/params';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { pausePresses, pausePressesHere } from '@/platform/gestures/pressPause';
import type { SnapStripRef } from '@/platform/strip/types';
import { CategoryMapDetailsScreen } from '../map/CategoryMapDetailsScreen';
import { CategoryDetailsListScreen } from './CategoryDetailsListScreen';
import { SCROLL_TIME_MS } from './scrollTime';
import { SURGERY_PAGE, SurgeryListView } from './surgery/SurgeryListView';

type Props = NativeStackScreenProps<CategoryStackParams, 'details'>;

/** How long the list takes back to its first card, if the page's header doesn't have to scroll away first. */
const SHORT_SCROLL_MS = 50;

/** One category, as a list or on a map. Both use the same filters, which are a parameter of the route. */
export const CategoryDetailsScreen = ({ route, navigation }: Props) => {
  const { id, category_tag, view = 'list', query } = route.params;
  const category = { id: toOptionalNumber(id) ?? 0, isTag: Boolean(category_tag) };
  const list = useRef<StickyBarListRef>(null);
  const cards = useRef<SnapStripRef>(null);
  /** From the first time that the page has scrolled by itself, every change waits for the longer time. */
  const isLongWay = useRef(false);
  const pendingChange = useRef<ReturnType<typeof setTimeout>>(undefined);
  // When the user leaves, a waiting change is dropped: it must not filter the next category.
  useEffect(() => () => clearTimeout(pendingChange.current), []);

  const filters = useFiltersQueries({
    queryParam: query,
    onChangeQueries: (text) => {
      // A card is now where the panel's button was: a second tap must not open it.
      pausePressesHere();
      list.current?.showFirst();
      cards.current?.scrollToIndex(0);
      clearTimeout(pendingChange.current);
      pendingChange.current = setTimeout(
        () => navigation.setParams({ query: text }),
        isLongWay.current ? SCROLL_TIME_MS : SHORT_SCROLL_MS,
      );
    },
  });
  const handleScrollFirst = () => {
    isLongWay.current = true;
    pausePresses(SCROLL_TIME_MS);
  };

  if (view === 'map') return <CategoryMapDetailsScreen category={category} filters={filters} listRef={cards} />;
  if (view !== 'list') return null;
  const ListView = category.id === SURGERY_PAGE ? SurgeryListView : CategoryDetailsListScreen;
  return <ListView category={category} filters={filters} listRef={list} onScrollFirst={handleScrollFirst} />;
};
