import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { FloatingActionButton } from '@/elements/FloatingActionButton';
import { Heading } from '@/elements/Heading';
import { Loader } from '@/elements/Loader';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ReviewModal, type ReviewModalRef } from '@/entries/ReviewModal';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { fastRecord } from '@/platform/storage/fastRecord';
import { logWaterIntake } from './api/drinks';
import type { Drink } from './api/waterReminderApiClient';
import { ProgressCard } from './home/ProgressCard';
import { TipCard } from './home/TipCard';
import { WeeklyChart } from './home/WeeklyChart';
import { WaterLogModal } from './log/WaterLogModal';
import { SettingsModal } from './settings/SettingsModal';
import { trackWaterReminder } from './trackWaterReminder';
import { useDrinkWaterReminder } from './useDrinkWaterReminder';

/** Stored for the phone and not for the user, so that nobody is asked for a review twice. */
const wasAskedForReview = fastRecord('water_reminder_first_goal_completed', false);

const REVIEW_DELAY_MS = 1000;

const DrinkWaterHome = ({ userId }: { userId: string }) => {
  const { t } = useI18n('drink_water_reminder');
  const { bottom } = useSafeAreaInsets();
  const { goal, intake, percent, refreshAll, ...water } = useDrinkWaterReminder(userId);
  const [openSheet, setOpenSheet] = useState<'log' | 'settings'>();
  const [random, setRandom] = useState(Math.random);
  const review = useRef<ReviewModalRef>(null);
  const visit = useVisit();
  const showError = useShowError();

  useEffect(() => {
    trackWaterReminder.homescreenView();
  }, []);

  const refreshControl = usePullToRefresh(() => {
    setRandom(Math.random());
    return refreshAll();
  });

  const closeSheet = () => setOpenSheet(undefined);

  const log = async (drink: Drink, seen: number) => {
    try {
      await logWaterIntake(userId, drink, seen);
    } catch (error) {
      return showError(error, t('log_modal.error_log_title'), t('log_modal.error_log_message'));
    }
    const isFirstGoal = intake < goal && intake + drink.amountMl >= goal && !wasAskedForReview.read();
    if (!isFirstGoal) return;
    wasAskedForReview.write(true);
    setTimeout(() => visit.runWhenInFront(() => review.current?.open()), REVIEW_DELAY_MS);
  };

  const body = water.isLoading ? (
    <View style={styles.loading}>
      <Loader size="large" />
      <Text text={t('loading_data')} variant="secondary" textAlign="center" />
    </View>
  ) : (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 90 }]}
      >
        {water.isGoalUnknown ? (
          <NotLoaded onRetry={refreshAll} />
        ) : (
          <>
            <WhenLoaded query={water.dailyTotal}>
              {() => (
                <ProgressCard
                  intake={intake}
                  goal={goal}
                  percent={percent}
                  onPress={() => {
                    trackWaterReminder.homescreenMainCardClick();
                    setOpenSheet('log');
                  }}
                />
              )}
            </WhenLoaded>
            <View style={styles.card}>
              <View>
                <Heading text={t('last_7_days')} size="lg" weight="bold" />
                <Text text={t('daily_water_intake_ml')} size="sm" variant="secondary" />
              </View>
              <WhenLoaded query={water.weeklyStats}>{(days) => <WeeklyChart data={days} targetMl={goal} />}</WhenLoaded>
            </View>
          </>
        )}
        <TipCard random={random} />
      </ScrollView>
      <FloatingActionButton
        aria-label={t('log_drink')}
        offset={bottom + 16}
        onPress={() => {
          trackWaterReminder.homescreenFabMenuClick();
          setOpenSheet('log');
        }}
      />
    </>
  );

  return (
    <View style={styles.page}>
      <ToolHeader title={t('title')}>
        <ToolAction
          isBare
          icon="settings"
          label={t('settings_title')}
          onPress={() => {
            trackWaterReminder.homescreenSettingsIconClick();
            setOpenSheet('settings');
          }}
        />
      </ToolHeader>
      {body}
      <WaterLogModal
        userId={userId}
        visible={openSheet === 'log'}
        customCups={water.customCups}
        intake={intake}
        onLogWater={log}
        onClose={closeSheet}
      />
      <SettingsModal
        userId={userId}
        visible={openSheet === 'settings'}
        settings={water.settings}
        onClose={closeSheet}
      />
      <ReviewModal ref={review} />
    </View>
  );
};

export const DrinkWaterReminderHomeScreen = () => (
  <ToolPage tool="drink_water_reminder">{(userId) => <DrinkWaterHome userId={userId} />}</ToolPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  content: { gap: 16, padding: 16 },
  card: { gap: 14, padding: 16, borderRadius: 20, backgroundColor: colors.fillLight },
});
