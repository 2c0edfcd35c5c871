import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormProvider } from 'react-hook-form';
import { Keyboard, StyleSheet } from 'react-native';
import { logFirebaseEvent } from '@/base/analytics/firebaseEvents';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import type { SearchStackParams } from '@/base/routes/params';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SearchRow } from '@/elements/inputs/SearchRow';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { SheetGradient } from '@/elements/windows/SheetGradient';
import { useSearchSuggestions } from './api/useSearchSuggestions';
import { Completions } from './Completions';
import { RecentSearches } from './RecentSearches';
import { SearchDiscovery } from './SearchDiscovery';
import { TopSearch } from './TopSearch';
import { useSearchFor } from './useSearchFor';
import { useSearchText } from './useSearchText';

type Props = NativeStackScreenProps<SearchStackParams, 'input'>;

/** The page's transition has to end first. */
const FOCUS_DELAY_MS = 100;

type BrowsingProps = { onPressRecent: (text: string) => void; onPressPopular: (text: string) => void };

/** Shown as long as the search field is empty. */
const Browsing = ({ onPressRecent, onPressPopular }: BrowsingProps) => {
  const suggestions = useSearchSuggestions();
  return (
    <>
      <RecentSearches onPress={onPressRecent} />
      <SearchDiscovery suggestions={suggestions} onPress={onPressPopular} />
      <TopSearch suggestions={suggestions} />
    </>
  );
};

/** The page on which the user types what to search for. */
export const SearchInputScreen = ({ route, navigation }: Props) => {
  const { text = '', tab, view, focus = false, placeholder } = route.params ?? {};
  const searchText = useSearchText(text, (next) => navigation.setParams({ text: next }));
  const { form } = searchText;
  const searchFor = useSearchFor({ tab, view });
  useScreenEvent('search_input');
  useOneSignalPageValueTrigger('search_input');

  useFocusEffect(() => {
    if (!focus) return;
    const timer = setTimeout(() => form.setFocus('text'), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  });

  const submit = () => {
    Keyboard.dismiss();
    const typed = form.getValues('text').trim();
    if (!typed) return;
    logFirebaseEvent({ event: 'search', value: { search_term: typed } });
    searchText.show(typed);
    searchFor(typed);
  };
  const pressRecent = (recent: string) => {
    searchText.showWhenCovered(recent);
    searchFor(recent);
  };
  const pressCompletion = (title: string) => {
    logFirebaseEvent({ event: 'search', value: { search_term: title } });
    pressRecent(title);
  };
  const clear = () => {
    searchText.show('');
    form.setFocus('text');
  };

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      {text === '' && <SheetGradient />}
      <HeaderNavigation onPressBack={goBack} centerStyles={styles.center}>
        <FormProvider {...form}>
          <SearchRow placeholder={placeholder} onChangeText={searchText.type} onClear={clear} onSubmit={submit} />
        </FormProvider>
      </HeaderNavigation>
      <ScrollView
        keyboardDismissMode="on-drag"
        onScrollBeginDrag={Keyboard.dismiss}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.body}
      >
        {text === '' ? (
          <Browsing onPressRecent={pressRecent} onPressPopular={searchFor} />
        ) : (
          <Completions typed={text.trim()} onPress={pressCompletion} />
        )}
      </ScrollView>
      <PostHogScreenShot properties={{ screen_name: 'search_input', screen_type: 'search', search: text }} />
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  center: { flexShrink: 1 },
  body: { flexGrow: 1, gap: 22, paddingTop: 10, paddingHorizontal: 16 },
});
