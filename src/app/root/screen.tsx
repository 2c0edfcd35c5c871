import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';

export type LoadScreen = () => Promise<{ default: ComponentType }>;

/** A page whose code is fetched when it is first opened; a file that does not arrive can be asked for again. */
export const screen = (load: LoadScreen) => {
  let loaded: ComponentType | undefined;

  const Screen = () => {
    const { i18n } = useI18n();
    const [Page, setPage] = useState(() => loaded);
    const [isFailed, setFailed] = useState(false);

    const fetchPage = () => {
      setFailed(false);
      load().then(
        (module) => {
          loaded = module.default;
          setPage(() => module.default);
        },
        () => setFailed(true),
      );
    };
    useEffect(() => {
      if (!loaded) fetchPage();
    }, []);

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
  return Screen;
};

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
