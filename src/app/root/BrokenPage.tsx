import { StyleSheet } from 'react-native';
import { closePage, isPageOpen } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';

type Props = { routeKey?: string; onRetry: () => void };

/** Shown instead of a page that couldn't be loaded or rendered. It has a back button if `routeKey` is that of an open page. */
export const BrokenPage = ({ routeKey = '', onRetry }: Props) => {
  const { i18n } = useI18n();
  return (
    <SafeAreaViewFixed edges={['top', 'bottom']} style={styles.page}>
      {isPageOpen(routeKey) && <HeaderNavigation onPressBack={() => closePage(routeKey)} />}
      <NoContentPlaceholder description={i18n.t('texts.something_went_wrong')} onPress={onRetry} />
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.fillPrimary } });
