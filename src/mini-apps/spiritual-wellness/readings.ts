import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { getApiLanguage } from './api/getApiLanguage';
import {
  type BirthData,
  type PersonalReadingResponse,
  type SpreadType,
  spiritualWellnessApiClient,
  type TarotReadingResponse,
} from './api/spiritualWellnessApiClient';

/** A reading as the app stores, shows and shares it. Missing texts are empty. */
export type TarotReading = Pick<TarotReadingResponse, 'readingId' | 'spreadType' | 'interpretation' | 'timestamp'> & {
  id: string;
  cards: (TarotReadingResponse['cards'][number] & { meaning: string })[];
  overallMessage: string;
  astrologicalConnections: string;
  guidance: string;
  affirmation: string;
  /** One for each card. The title is the card's position. */
  interpretations: { title: string; content: string }[];
};

export type PersonalReading = Pick<PersonalReadingResponse, 'reportId' | 'report' | 'generatedAt'> & { id: string };

export const toTarotReading = (answer: TarotReadingResponse): TarotReading => {
  const { readingId, spreadType, cards, interpretation, timestamp } = answer;
  const meanings = interpretation?.cardMeanings ?? [];
  return {
    id: readingId ?? '',
    readingId,
    spreadType,
    cards: cards.map((card) => ({ ...card, meaning: card.meaning ?? '' })),
    interpretation,
    timestamp,
    overallMessage: interpretation?.overall || '',
    astrologicalConnections: interpretation?.astrologicalConnections || '',
    guidance: interpretation?.guidance || '',
    affirmation: interpretation?.affirmation || '',
    interpretations: meanings.map((content, index) => ({
      title: cards[index]?.position || `Card ${index + 1}`,
      content,
    })),
  };
};

export const fetchTarotReading = async (userId: string, spreadType: SpreadType) => {
  const body = { userId, spreadType, language: getApiLanguage() };
  const answer = await requireSuccess(spiritualWellnessApiClient.post('/generateTarotReading', body));
  if (!answer?.cards) throw new ExpectedError('The cards were not read');
  return toTarotReading({ ...answer, spreadType, cards: answer.cards });
};

export const fetchPersonalReading = async (userId: string, birthData: BirthData): Promise<PersonalReading> => {
  const body = { userId, birthData, language: getApiLanguage() };
  const answer = await requireSuccess(spiritualWellnessApiClient.post('/generatePersonalReading', body));
  if (!answer?.report) throw new ExpectedError('The reading was not written');
  const { reportId, report, generatedAt } = answer;
  return { id: reportId ?? '', reportId, report, generatedAt };
};
