import { COUNTRY } from '@/base/country';
import { i18n } from '@/base/texts/i18n';
import { reportError } from '@/platform/errorReports/reportError';
import { type ShareableReadingResponse, spiritualWellnessApiClient } from '../api/spiritualWellnessApiClient';
import type { PersonalReading, TarotReading } from '../readings';

type ReadingType = 'tarot' | 'personal';

const path = COUNTRY === 'th' ? '/generateShareableReading' : '/indoSpiritualWellnessGenerateShareableReading';

/** Has a web page made of a reading. What went wrong comes back in words for the person. */
const askForLink = async (
  userId: string,
  type: ReadingType,
  data: TarotReading | PersonalReading,
): Promise<ShareableReadingResponse> => {
  try {
    const answer = await spiritualWellnessApiClient.post(path, { userId, type, data });
    if (answer?.success) return answer;
    return { success: false, error: answer?.error || i18n.t('spiritual_wellness.share.error.failed_generate') };
  } catch (error) {
    reportError(error);
    return { success: false, error: i18n.t('spiritual_wellness.share.error.failed_share') };
  }
};

export const shareTarotReading = (userId: string, reading: TarotReading) => askForLink(userId, 'tarot', reading);
export const sharePersonalReading = (userId: string, reading: PersonalReading) =>
  askForLink(userId, 'personal', reading);
