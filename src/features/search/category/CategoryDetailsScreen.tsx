import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import type { CategoryStackParams } from '@/base/routes/params';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { createSpotPause, pausePresses } from '@/platform/gestures/pressPause';
import type { SnapStripRef } from '@/platform/strip/types';
import { CategoryMapDetailsScreen } from '../map/CategoryMapDetailsScreen';
import { CategoryDetailsListScreen } from './CategoryDetailsListScreen';
import { SCROLL_TIME_MS } from './scrollTime';
import { SURGERY_PAGE, SurgeryListView } from './surgery/SurgeryListView';

type Props = NativeStackScreenProps<CategoryStackParams, 'details'>;

/** The list is at its first card almost at once, unless the page's header has to go away first. */
const SHORT_SCROLL_MS = 50;

/** One category. Its filters stand in the route, for the list and the map alike. */
export const CategoryDetailsScreen = ({ route, navigation }: Props) => {
  const { id, category_tag, view = 'list', query } = route.params;
  const category = { id: toOptionalNumber(id) ?? 0, isTag: Boolean(category_tag) };
  const list = useRef<StickyBarListRef>(null);
  const cards = useRef<SnapStripRef>(null);
  const isLongWay = useRef(false);
  const writing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Whoever has gone on to another category takes no filters there.
  useEffect(() => () => clearTimeout(writing.current), []);

  const filters = useFiltersQueries({
    queryParam: query,
    onChangeQueries: (text) => {
      // The panel with the button is gone, and a card stands there.
      createSpotPause()();
      list.current?.showFirst();
      cards.current?.scrollToIndex(0);
      clearTimeout(writing.current);
      writing.current = setTimeout(
        () => navigation.setParams({ query: text }),
        isLongWay.current ? SCROLL_TIME_MS : SHORT_SCROLL_MS,
      );
    },
  });
  const scrollsFirst = () => {
    isLongWay.current = true;
    pausePresses(SCROLL_TIME_MS);
  };

  if (view === 'map') return <CategoryMapDetailsScreen category={category} filters={filters} listRef={cards} />;
  if (view !== 'list') return null;
  const ListView = category.id === SURGERY_PAGE ? SurgeryListView : CategoryDetailsListScreen;
  return <ListView category={category} filters={filters} listRef={list} onScrollFirst={scrollsFirst} />;
};
