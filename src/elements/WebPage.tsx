import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from '@/platform/webPage/types';
import { WebPage as Page } from '@/platform/webPage/WebPage';
import { NotLoaded } from './placeholders/NotLoaded';

/** A page of the web inside the app; another try where it can't be had. */
export const WebPage = ({ onError, ...page }: WebPageProps) => {
  const [isLost, setLost] = useState(false);
  if (isLost) {
    return (
      <View style={[styles.page, page.style]}>
        <NotLoaded onRetry={() => setLost(false)} />
      </View>
    );
  }
  return (
    <Page
      {...page}
      onError={() => {
        setLost(true);
        onError?.();
      }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
