import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { useTrackerId } from './trackerId';

type Props = {
  page?: 'settings';
  header: ReactNode;
  children: (userId: string) => ReactNode;
};

/** The diary belongs to the phone and not to the user: its id comes from `useTrackerId`, not from `ToolPage`. */
export const CalorieTrackerPage = ({ page, header, children }: Props) => {
  const userId = useTrackerId();
  return (
    <ToolPage tool="calorie_tracker" page={page}>
      <View style={styles.page}>
        {header}
        {userId ? children(userId) : <Loader size="large" style={styles.loader} />}
      </View>
    </ToolPage>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  loader: { flex: 1 },
});
