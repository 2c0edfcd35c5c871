import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { fillMissingAmounts } from '../amounts';
import {
  type DietReport,
  dietReportClient,
  type HealthAnalysisRequest,
  type ListedMeal,
} from '../api/calorieTrackerApiClient';
import { useMeals } from '../api/meals';
import { useDayTotals } from '../api/totals';
import { groupMealsByDate } from '../feed/mealDays';
import { profileFigures, profileRecord } from '../settings/profile';
import { useTargets } from '../settings/targets';

export type ReportSubject = Pick<HealthAnalysisRequest, 'chartData' | 'selectedMacro'>;

const isNewestFirst = (meals: ListedMeal[]) =>
  meals.every(({ timestamp = '' }, index) => index === 0 || timestamp <= (meals[index - 1]?.timestamp ?? ''));

/** Requests a report on the user's recent diet. */
export const useDietReport = (userId: string, subject: ReportSubject) => {
  const { i18n, lang } = useI18n();
  const today = toIsoDay(useToday());
  const [report, setReport] = useState<DietReport>();
  const [isOpen, setOpen] = useState(false);
  const { data: targets } = useTargets();
  const totals = useDayTotals(userId, today);
  const meals = useMeals(userId, { refetchOnMount: false });
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();

  /** Loads missing data first, as a report that is based on zeros would be useless. */
  const ask = async () => {
    const eaten = totals.data ?? (await totals.refetch({ throwOnError: true })).data;
    // The order of the service's list isn't documented: unless it begins with the newest meals, they may be on its last page.
    let list = meals;
    while (!list.data || (list.hasNextPage && !isNewestFirst(list.data.pages.flat()))) {
      list = await list.fetchNextPage({ cancelRefetch: false, throwOnError: true });
      visit.throwIfEnded();
    }
    const dated = groupMealsByDate(list.data.pages.flat()).flatMap((day) => day.meals);
    const profile = await profileRecord(i18n).read();
    const answer = await dietReportClient.post('/calorieTrackerGenerateHealthAnalysis', {
      ...subject,
      dailyTotals: fillMissingAmounts(eaten),
      recentMeals: dated
        .slice(-30)
        .reverse()
        .map(({ meal }) => meal),
      recommendedMacros: fillMissingAmounts(targets),
      timeframe: '14_days',
      userId,
      userProfile: profileFigures(profile, i18n),
      language: lang,
    });
    return answer?.report ?? { analysis: [] };
  };

  const generate = () =>
    run(async () => {
      captureAnalyticsEvent('calorie_tracker_config_menu_free_health_diet_analysis_report_generate_button_click');
      const written = await ask();
      setReport(written);
      setOpen(true);
      captureAnalyticsEvent('calorie_tracker_config_menu_free_health_diet_analysis_report_generated_success', {
        risk_level: written.riskLevel || 'unknown',
        has_recommendations: Boolean(written.recommendations?.length),
        analysis_points_count: written.analysis?.flatMap(({ points }) => points ?? []).length ?? 0,
      });
    });

  return {
    report,
    isOpen,
    close: () => setOpen(false),
    generate,
    isWriting: isBusy,
    isReading: !targets || meals.isLoading || totals.isLoading,
  };
};
