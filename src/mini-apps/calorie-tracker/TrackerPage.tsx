import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { Loader } from '@/elements/Loader';
import { LightTheme } from '@/elements/theme';
import { ToolPage } from '@/health/ToolPage';
import { useTrackerId } from './trackerId';

type Props = {
  page?: 'settings';
  header: ReactNode;
  children: (userId: string) => ReactNode;
  ref?: Ref<ShareableScreenRef>;
};

export const TrackerPage = ({ page, header, children, ref }: Props) => {
  const userId = useTrackerId();
  return (
    <ToolPage ref={ref} tool="calorie_tracker" page={page}>
      <View style={styles.page}>
        {header}
        {userId ? children(userId) : <Loader size="large" style={styles.loader} />}
      </View>
    </ToolPage>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightTheme.colors.fillLight },
  loader: { flex: 1 },
});
