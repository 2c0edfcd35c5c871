import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { shareText } from '@/platform/share/share';
import type { SpreadType } from '../api/spiritualWellnessApiClient';
import type { PersonalReading, TarotReading } from '../readings';
import { TAROT_TYPE_MAP } from '../spreads';
import { trackSpiritualWellness as track } from '../trackSpiritualWellness';
import { sharePersonalReading, shareTarotReading } from './shareReading';

type Reading =
  | { readingType: 'tarot'; reading: TarotReading | undefined; spreadType?: SpreadType }
  | { readingType: 'personal'; reading: PersonalReading | undefined };

const events = {
  tarot: {
    icon: track.personalReadingTarotReportGeneratedShareReadingIconClick,
    button: track.personalReadingTarotReportGeneratedShareReadingButtonClick,
    asked: track.personalReadingTarotReportGeneratedGeneratingShareLink,
    made: track.personalReadingTarotReportGeneratedGeneratingShareLinkGenerated,
  },
  personal: {
    icon: track.personalReadingAstrologyReportGeneratedShareReadingIconClick,
    button: track.personalReadingAstrologyReportGeneratedShareReadingButtonClick,
    asked: track.personalReadingAstrologyReportGeneratedGeneratingShareLink,
    made: track.personalReadingAstrologyReportGeneratedGeneratingShareLinkGenerated,
  },
};

/** Hands out a reading as the address of a web page, from the page's header or from its foot. */
export const useSpiritualWellnessShare = ({ userId, ...shared }: { userId: string } & Reading) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();

  const complain = (message: string) => visit.goOn(() => showAlert(i18n.t('texts.oops'), message));

  const askForLink = () => {
    if (shared.readingType === 'personal') return shared.reading && sharePersonalReading(userId, shared.reading);
    return shared.reading && shareTarotReading(userId, shared.reading);
  };

  const share = async (pressed: 'icon' | 'button') => {
    const { readingType, reading } = shared;
    if (!reading) return complain(i18n.t('spiritual_wellness.common.no_reading_data'));
    const told = events[readingType];
    told[pressed]();
    told.asked();
    const link = await askForLink();
    // Nobody expects a sheet or a complaint on another page.
    if (!link || !visit.isInFront()) return;
    if (!link.success) return complain(link.error ?? '');

    const shareUrl = link.shareUrl ?? '';
    const spreadType = shared.readingType === 'tarot' ? shared.spreadType : undefined;
    told.made({ shareLinkWebUrl: shareUrl, tarotType: spreadType && TAROT_TYPE_MAP[spreadType] });
    if (!shareUrl) return;
    const title =
      readingType === 'personal'
        ? i18n.t('spiritual_wellness.personal_reading.report.your_personal_reading')
        : i18n.t('spiritual_wellness.tarot.report.share_reading');
    try {
      await shareText({ message: shareUrl, title });
    } catch (error) {
      reportError(error);
      complain(i18n.t('spiritual_wellness.common.failed_share'));
    }
  };

  return {
    handleShareIconClick: () => run(() => share('icon')),
    handleShareButtonClick: () => run(() => share('button')),
    isSharing: isBusy,
  };
};
