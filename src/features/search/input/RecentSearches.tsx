import { Keyboard } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { SearchBadge } from '@/catalogue/SearchBadge';
import { clearRecentSearches, useRecentSearches } from './recentSearches';
import { SearchTermsBlock } from './SearchTermsBlock';

export const RecentSearches = ({ onPress }: { onPress: (text: string) => void }) => {
  const { i18n } = useI18n();
  const items = useRecentSearches();
  if (items.length === 0) return null;

  const clear = () => {
    Keyboard.dismiss();
    clearRecentSearches();
  };
  return (
    <SearchTermsBlock title={i18n.t('texts.recent_search')} icon="clear" onPressIcon={clear}>
      {items.map((text) => (
        <SearchBadge key={text} text={text} numberOfLines={1} onPress={onPress} />
      ))}
    </SearchTermsBlock>
  );
};
