import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';

export type LoadScreen = () => Promise<{ default: ComponentType }>;

/** Where a page's code comes from, and the page once it is there. */
type Source = { load: LoadScreen; page?: ComponentType };

const LazyPage = ({ source }: { source: Source }) => {
  const { i18n } = useI18n();
  const [Page, setPage] = useState(() => source.page);
  const [isFailed, setFailed] = useState(false);

  const fetchPage = async () => {
    setFailed(false);
    try {
      const { default: page } = await source.load();
      source.page = page;
      setPage(() => page);
    } catch {
      setFailed(true);
    }
  };

  useEffect(() => {
    if (!source.page) fetchPage();
  }, [source]);

  if (Page) return <Page />;
  return (
    <View style={styles.waiting}>
      {isFailed ? (
        <NoContentPlaceholder description={i18n.t('texts.something_went_wrong')} onPress={fetchPage} />
      ) : (
        <Loader size="large" />
      )}
    </View>
  );
};

/** A page whose code is fetched when it is first opened; a file that does not arrive can be asked for again. */
export const screen = (load: LoadScreen): ComponentType => {
  const source: Source = { load };
  return () => <LazyPage source={source} />;
};

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
