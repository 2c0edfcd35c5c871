import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '@/elements/Loader';
import { reportError } from '@/platform/errorReports/reportError';
import { BrokenPage } from './BrokenPage';
import { PageBoundary, type PageProps } from './PageBoundary';

export type LoadScreen = () => Promise<{ default: ComponentType }>;

/** Loads the code of each route, apart from those that the root stacks import directly. */
export type PageLoaders<Routes> = Record<Exclude<keyof Routes, 'tabs' | 'not_found' | 'coming_soon_modal'>, LoadScreen>;

/** How to load a page. `getLoaded` returns it if that has happened before. */
type Source = { load: () => Promise<ComponentType>; getLoaded: () => ComponentType | undefined };

const LazyPage = ({ source, route }: PageProps & { source: Source }) => {
  const [Page, setPage] = useState(source.getLoaded);
  const [isFailed, setFailed] = useState(false);

  const fetchPage = async () => {
    setFailed(false);
    try {
      const page = await source.load();
      setPage(() => page);
    } catch (error) {
      reportError(error);
      setFailed(true);
    }
  };

  useEffect(() => {
    if (!Page) fetchPage();
  }, [source]);

  if (Page) return <Page />;
  if (isFailed) return <BrokenPage routeKey={route?.key} onRetry={fetchPage} />;
  return <Loader size="large" style={styles.waiting} />;
};

/** Wraps a page that is imported directly, so that its errors don't affect the rest of the app. */
export const withPageBoundary =
  <Props extends PageProps>(Page: ComponentType<Props>): ComponentType<Props> =>
  (props) => (
    <PageBoundary route={props.route}>
      <Page {...props} />
    </PageBoundary>
  );

/**
 * A page whose code is loaded when it first opens. If that fails, the user can try again. Its errors don't affect the rest of the
 * app.
 */
export const lazyScreen = (load: LoadScreen): ComponentType<PageProps> => {
  let loaded: ComponentType | undefined;
  const source: Source = {
    load: async () => {
      ({ default: loaded } = await load());
      return loaded;
    },
    getLoaded: () => loaded,
  };
  return withPageBoundary(({ route }: PageProps) => <LazyPage source={source} route={route} />);
};

/** The name and component of each route, as props for the navigator's `Screen`. */
export const screensOf = <Name extends string>(pages: Record<Name, LoadScreen>) =>
  (Object.entries(pages) as [Name, LoadScreen][]).map(([name, load]) => ({ name, component: lazyScreen(load) }));

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
