import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '@/elements/Loader';
import { reportError } from '@/platform/errorReports/reportError';
import { BrokenPage } from './BrokenPage';
import { PageBoundary, type PageProps } from './PageBoundary';

export type LoadScreen = () => Promise<{ default: ComponentType }>;

/** Where the code of each route comes from, but for those that a root stack has at hand. */
export type PageLoaders<Routes> = Record<Exclude<keyof Routes, 'tabs' | 'not_found' | 'coming_soon_modal'>, LoadScreen>;

/** Where a page comes from, and what is there already. */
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

/** A page that is at hand. What it throws ends there. */
export const withPageBoundary =
  <Props extends PageProps>(Page: ComponentType<Props>): ComponentType<Props> =>
  (props) => (
    <PageBoundary route={props.route}>
      <Page {...props} />
    </PageBoundary>
  );

/**
 * A page whose code is fetched when it is first opened; a file that does not arrive can be asked for again. What the page
 * throws ends there.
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

/** A `screen` for each of these routes. */
export const screensOf = <Name extends string>(pages: Record<Name, LoadScreen>) =>
  (Object.entries(pages) as [Name, LoadScreen][]).map(([name, load]) => ({ name, component: lazyScreen(load) }));

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
