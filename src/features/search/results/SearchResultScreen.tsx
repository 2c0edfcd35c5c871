import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import type { SearchInputParams, SearchStackParams } from '@/base/routes/params';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { ResultsSky } from '@/elements/pictures/ResultsSky';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { useTrackSearch } from '@/events/searchEvents';
import { tryDecodeUri } from '@/platform/links/tryDecodeUri';
import type { SnapStripRef } from '@/platform/strip/types';
import { addRecentSearch } from '../input/recentSearches';
import { SearchedField } from './SearchedField';
import { SearchResultBranchesListTab } from './SearchResultBranchesListTab';
import { SearchResultBranchesMapTab } from './SearchResultBranchesMapTab';
import { SearchResultBrandsListTab } from './SearchResultBrandsListTab';
import { SearchResultBrandsMapTab } from './SearchResultBrandsMapTab';
import { SearchResultTabs } from './SearchResultTabs';

/** The properties of the page's event. The React Compiler makes a new object for each view, so that the event is sent again. */
const propertiesOf = (text: string, ..._view: unknown[]) => ({ text });

/** The results of a search: packages or branches, as a list or on a map. */
export const SearchResultScreen = ({ route, navigation }: NativeStackScreenProps<SearchStackParams, 'result'>) => {
  const { text: given = '', tab = 'product', view = 'list', productsQuery, backToPrevScreen } = route.params ?? {};
  // A text from a link may be URI-encoded. One that can't be decoded stays as it is: "50% off".
  const typed = tryDecodeUri(given) ?? given;
  const text = typed.trim();
  const list = useRef<StickyBarListRef>(null);
  const cards = useRef<SnapStripRef>(null);
  const filters = useFiltersQueries({
    queryParam: productsQuery,
    onChangeQueries: (query) => {
      navigation.setParams({ productsQuery: query });
      list.current?.showFirst();
      cards.current?.scrollToIndex(0);
    },
  });

  useFocusEffect(() => {
    if (!backToPrevScreen) addRecentSearch(typed);
  });
  useScreenEvent('search_result', propertiesOf(text, tab, view, productsQuery));
  useOneSignalPageValueTrigger('search_result');
  useTrackSearch(text);

  /** Goes back to the input page without an animation, so that the search field seems to stay where it is. */
  const typeAgain = (params: SearchInputParams) => {
    navigation.setOptions({ animation: 'none' });
    navigation.popTo('input', params);
  };
  const leave = () => {
    if (backToPrevScreen && navigation.canGoBack()) navigation.goBack();
    else typeAgain({ focus: false, text: '' });
  };

  const isMap = view === 'map';
  return (
    <>
      <ShareableScreen
        screenName="search_result"
        code="products"
        variant="ecommerce"
        useImageTrim="half"
        useFooterTrim="none"
      >
        <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
          <ResultsSky />
          <HeaderNavigation onPressBack={leave} centerStyles={{ flexShrink: 1 }}>
            <SearchedField
              text={typed}
              view={view}
              onPress={() => typeAgain({ focus: true, text: typed, tab, view, backToPrevScreen: true })}
            />
          </HeaderNavigation>
          {view === 'list' && <SearchResultTabs tab={tab} />}
          {view === 'list' && tab === 'product' && (
            <SearchResultBrandsListTab text={text} filters={filters} listRef={list} />
          )}
          {view === 'list' && tab === 'branch' && <SearchResultBranchesListTab text={text} />}
          {isMap && tab === 'product' && <SearchResultBrandsMapTab text={text} filters={filters} listRef={cards} />}
          {isMap && tab === 'branch' && <SearchResultBranchesMapTab text={text} />}
        </SafeAreaViewFixed>
        <PostHogScreenShot properties={{ screen_name: 'search_result', screen_type: 'search', search: text }} />
      </ShareableScreen>
      <RequestPermissionLocationModal />
    </>
  );
};
