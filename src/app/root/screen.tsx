import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '@/elements/Loader';
import { reportError } from '@/platform/errorReports/reportError';
import { BrokenPage } from './BrokenPage';
import { PageBoundary, type PageProps } from './PageBoundary';

export type LoadScreen = () => Promise<{ default: ComponentType }>;

/** Where the code of each route comes from, but for those that a root stack has at hand. */
export type EachPage<Routes> = Record<Exclude<keyof Routes, 'tabs' | 'not_found' | 'coming_soon_modal'>, LoadScreen>;

/** Where a page's code comes from, and the page once it is there. */
type Source = { load: LoadScreen; page?: ComponentType };

const LazyPage = ({ source, route }: PageProps & { source: Source }) => {
  const [Page, setPage] = useState(() => source.page);
  const [isFailed, setFailed] = useState(false);

  const fetchPage = async () => {
    setFailed(false);
    try {
      const { default: page } = await source.load();
      source.page = page;
      setPage(() => page);
    } catch (error) {
      reportError(error);
      setFailed(true);
    }
  };

  useEffect(() => {
    if (!source.page) fetchPage();
  }, [source]);

  if (Page) return <Page />;
  if (isFailed) return <BrokenPage routeKey={route?.key} onRetry={fetchPage} />;
  return <Loader size="large" style={styles.waiting} />;
};

/** A page that is at hand. What it throws ends there. */
export const guarded =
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
export const screen = (load: LoadScreen): ComponentType<PageProps> => {
  const source: Source = { load };
  return guarded(({ route }: PageProps) => <LazyPage source={source} route={route} />);
};

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
