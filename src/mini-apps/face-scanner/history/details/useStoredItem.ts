import { useQuery } from '@tanstack/react-query';
import { accepted } from '../../accepted';
import { faceSkinScannerApiClient as client } from '../../api/faceSkinScannerApiClient';
import type { HistoryItemType } from '../../api/types';
import type { Stored } from './storedSchemas';

type Read = (id: string, userId: string) => Promise<{ success: boolean; data?: unknown }>;

const reads: Record<HistoryItemType, Read> = {
  scan: (scanId) => client.getScan({ scanId }),
  comparison: (comparisonId) => client.getComparison({ comparisonId }),
  baby: (babyId) => client.getBaby({ babyId }),
  futureSelf: (futureSelfId, userId) => client.getFutureSelf({ userId, futureSelfId }),
  genderSwap: (genderSwapId, userId) => client.getGenderSwap({ userId, genderSwapId }),
  petTwin: (petTwinId, userId) => client.getPetTwin({ userId, petTwinId }),
  kpopTransform: (kpopTransformId, userId) => client.getKpopTransform({ userId, kpopTransformId }),
  passportPhoto: (passportPhotoId, userId) => client.getPassportPhoto({ userId, passportPhotoId }),
  animeTransform: (animeTransformId, userId) => client.getAnimeTransform({ userId, animeTransformId }),
  thaiEraTransform: (thaiEraTransformId, userId) => client.getThaiEraTransform({ userId, thaiEraTransformId }),
  bridalTransform: (bridalTransformId, userId) => client.getBridalTransform({ userId, bridalTransformId }),
  hairstyle: (hairstyleId, userId) => client.getHairstyleItem({ userId, hairstyleId }),
};

type FormOf<Kind> = Kind extends 'scan' | 'comparison' | 'baby' ? Kind : 'transform';

const formOf = <Kind extends HistoryItemType>(type: Kind) =>
  (type === 'scan' || type === 'comparison' || type === 'baby' ? type : 'transform') as FormOf<Kind>;

/** All that is kept of a result; the history's list has only a part of it. */
export const useStoredItem = <Kind extends HistoryItemType>(type: Kind, id: string, userId: string) =>
  useQuery({
    queryKey: ['faceSkinScanner', 'stored', type, id, userId],
    queryFn: async () => {
      const { data } = await accepted(reads[type](id, userId));
      const { storedSchemas } = await import('./storedSchemas');
      return storedSchemas[formOf(type)].parse(data) as Stored[FormOf<Kind>];
    },
    enabled: id !== '',
    gcTime: 0,
  });
