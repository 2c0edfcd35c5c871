import { Keyboard } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { SearchBadge } from '@/catalogue/SearchBadge';
import { Loader } from '@/elements/Loader';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { refetchDiscovery, type useSearchSuggestions } from './api/useSearchSuggestions';
import { SearchTermsBlock } from './SearchTermsBlock';

type Props = { suggestions: ReturnType<typeof useSearchSuggestions>; onPress: (text: string) => void };

/** Popular searches. Some of them open a page of their own instead of the results. */
export const SearchDiscovery = ({ suggestions: { data, isFetching, refetch }, onPress }: Props) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();

  const refresh = () => {
    Keyboard.dismiss();
    return run(data ? refetchDiscovery : refetch, 'repeatable');
  };
  return (
    <SearchTermsBlock title={i18n.t('texts.search_discovery')} icon="refresh" isBusy={isBusy} onPressIcon={refresh}>
      {isFetching && !data && <Loader style={{ flex: 1, height: 84 }} />}
      {data?.search_discovery?.map(
        (item, index) =>
          item.name && (
            <SearchBadge key={`${item.id} ${index}`} text={item.name} item={item} numberOfLines={1} onPress={onPress} />
          ),
      )}
    </SearchTermsBlock>
  );
};
