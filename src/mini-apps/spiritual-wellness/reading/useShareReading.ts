import { COUNTRY } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { shareText } from '@/platform/share/share';
import { spiritualWellnessApiClient } from '../api/spiritualWellnessApiClient';
import type { PersonalReading, TarotReading } from '../readings';
import { TAROT_SPREADS } from '../spreads';
import { trackSpiritualWellness } from '../trackSpiritualWellness';

export type SharedReading = { userId: string } & (
  | { type: 'tarot'; data: TarotReading }
  | { type: 'personal'; data: PersonalReading }
);

const PATHS = {
  th: '/generateShareableReading',
  id: '/indoSpiritualWellnessGenerateShareableReading',
} as const;

/** Creates a web page of a reading, and shares its address. */
export const useShareReading = (shared: SharedReading) => {
  const { i18n, t } = useI18n('spiritual_wellness');
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const isTarot = shared.type === 'tarot';

  const track = (step: string, properties?: Parameters<typeof trackSpiritualWellness>[1]) =>
    trackSpiritualWellness(`personal_reading_${isTarot ? 'tarot' : 'astrology'}_report_generated_${step}`, properties);

  const showError = (message: string) => visit.runWhenInFront(() => showAlert(i18n.t('texts.oops'), message));

  const askForLink = async () => {
    const answer = await spiritualWellnessApiClient.post(PATHS[COUNTRY], shared).catch(reportError);
    if (!answer) return showError(t('share.error.failed_share'));
    if (answer.success !== false && answer.shareUrl) return answer.shareUrl;
    showError(answer.error || t('share.error.failed_generate'));
  };

  const share = async () => {
    track('generating_share_link');
    const address = await askForLink();
    // The user has left the page, and doesn't expect the phone's share sheet any more.
    if (!address || !visit.isInFront()) return;
    track('generating_share_link_generated', {
      share_link_web_url: address,
      tarot_type: isTarot ? TAROT_SPREADS[shared.data.spreadType]?.analyticsName : undefined,
    });
    const title = isTarot
      ? 'spiritual_wellness.tarot.report.share_reading'
      : 'spiritual_wellness.personal_reading.report.your_personal_reading';
    try {
      await shareText({ message: address, title: i18n.t(title) });
    } catch (error) {
      reportError(error);
      showError(t('common.failed_share'));
    }
  };

  const shareFrom = (place: 'icon' | 'button') => () =>
    run(() => {
      track(`share_reading_${place}_click`);
      return share();
    });
  return { shareFrom, isSharing: isBusy };
};
