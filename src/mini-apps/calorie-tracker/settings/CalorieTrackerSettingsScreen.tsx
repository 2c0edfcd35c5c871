import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { ScrollView } from '@/elements/ScrollView';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { CalorieTrackerPage } from '../CalorieTrackerPage';
import { ProfileForm } from './ProfileForm';
import { profileRecord } from './profile';
import { TargetsTable } from './TargetsTable';
import { TrendSection } from './TrendSection';

const Settings = ({ userId }: { userId: string }) => {
  const { i18n } = useI18n();
  const bottomPadding = useBottomPadding();
  const { data: profile } = useQuery({
    queryKey: ['calorie_tracker_profile'],
    queryFn: () => profileRecord(i18n).read(),
    gcTime: 0,
  });
  if (!profile) return <Loader style={styles.loader} />;
  return (
    <ScrollView contentContainerStyle={[styles.content, bottomPadding]}>
      <ProfileForm userId={userId} profile={profile} />
      <TargetsTable userId={userId} />
      <TrendSection userId={userId} />
    </ScrollView>
  );
};

export const CalorieTrackerSettingsScreen = () => {
  const { t } = useI18n('calories');
  return (
    <CalorieTrackerPage page="settings" header={<ToolHeader title={t('customize')} />}>
      {(userId) => <Settings userId={userId} />}
    </CalorieTrackerPage>
  );
};

const styles = StyleSheet.create({
  loader: { flex: 1 },
  content: { gap: 32, paddingHorizontal: 16, paddingTop: 16 },
});
