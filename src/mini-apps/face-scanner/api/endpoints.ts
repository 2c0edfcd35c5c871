import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import {
  AnalyzeRequestSchema,
  AnalyzeResponseSchema,
  CompareRequestSchema,
  CompareResponseSchema,
  ToBeGeneratorRequestSchema,
  ToBeGeneratorResponseSchema,
} from './analysisSchemas';
import {
  AddFooterRequestSchema,
  AddFooterResponseSchema,
  CreditsStatusSchema,
  DeleteAllHistoryResponseSchema,
  DeleteItemResponseSchema,
  GetHistoryResponseSchema,
  GetItemResponseSchema,
  GetSharedAnalysisResponseSchema,
  GetSharedComparisonResponseSchema,
  GetSharedRequestSchema,
  HistoryItemTypeSchema,
  SendSupportMessageResponseSchema,
  ShareRequestSchema,
  ShareResponseSchema,
} from './historySchemas';
import type { scannerPaths } from './paths';
import {
  AnimeTransformRequestSchema,
  AnimeTransformResponseSchema,
  BabyGeneratorRequestSchema,
  BabyGeneratorResponseSchema,
  BridalTransformRequestSchema,
  BridalTransformResponseSchema,
  FutureSelfRequestSchema,
  FutureSelfResponseSchema,
  GenderSwapRequestSchema,
  GenderSwapResponseSchema,
  HairstyleListResponseSchema,
  HairstyleRequestSchema,
  HairstyleResponseSchema,
  KpopTransformRequestSchema,
  KpopTransformResponseSchema,
  PassportPhotoRequestSchema,
  PassportPhotoResponseSchema,
  PetTwinRequestSchema,
  PetTwinResponseSchema,
  ThaiEraTransformRequestSchema,
  ThaiEraTransformResponseSchema,
} from './transformSchemas';

const userId = z.string();

/** A stored transform is asked for by its id, under the name that its kind has for it. */
const storedItem = <Name extends string>(idField: Name) => ({
  body: z.object({ userId, [idField]: z.string() } as { userId: typeof userId } & Record<Name, z.ZodString>),
  response: GetItemResponseSchema,
});

export const scannerEndpoints = {
  analyze: { body: AnalyzeRequestSchema, response: AnalyzeResponseSchema },
  tobeGenerator: {
    description: 'The analysed face as it could look with cared-for skin.',
    body: ToBeGeneratorRequestSchema,
    response: ToBeGeneratorResponseSchema,
  },
  compare: { body: CompareRequestSchema, response: CompareResponseSchema },
  babyGenerator: { body: BabyGeneratorRequestSchema, response: BabyGeneratorResponseSchema },

  futureSelf: { body: FutureSelfRequestSchema, response: FutureSelfResponseSchema },
  genderSwap: { body: GenderSwapRequestSchema, response: GenderSwapResponseSchema },
  petTwin: { body: PetTwinRequestSchema, response: PetTwinResponseSchema },
  kpopTransform: { body: KpopTransformRequestSchema, response: KpopTransformResponseSchema },
  passportPhoto: { body: PassportPhotoRequestSchema, response: PassportPhotoResponseSchema },
  animeTransform: { body: AnimeTransformRequestSchema, response: AnimeTransformResponseSchema },
  thaiEraTransform: { body: ThaiEraTransformRequestSchema, response: ThaiEraTransformResponseSchema },
  bridalTransform: { body: BridalTransformRequestSchema, response: BridalTransformResponseSchema },
  hairstyle: { body: HairstyleRequestSchema, response: HairstyleResponseSchema },
  hairstyleList: { response: HairstyleListResponseSchema },

  checkCredits: {
    description: 'What is left of the month’s generations.',
    queries: { userId },
    response: CreditsStatusSchema,
  },
  addFooter: {
    description: 'Draws the app’s footer under a picture.',
    body: AddFooterRequestSchema,
    response: AddFooterResponseSchema,
  },
  share: { description: 'A private link to a result.', body: ShareRequestSchema, response: ShareResponseSchema },
  getShared: {
    description: 'What such a link shows.',
    queries: GetSharedRequestSchema.shape,
    response: z.union([GetSharedComparisonResponseSchema, GetSharedAnalysisResponseSchema]),
  },

  getHistory: {
    queries: { userId, limit: z.number(), type: z.string() },
    response: GetHistoryResponseSchema,
  },
  getScan: { queries: { scanId: z.string() }, response: GetItemResponseSchema },
  getComparison: { queries: { comparisonId: z.string() }, response: GetItemResponseSchema },
  getBaby: { queries: { babyId: z.string() }, response: GetItemResponseSchema },
  getFutureSelf: storedItem('futureSelfId'),
  getGenderSwap: storedItem('genderSwapId'),
  getPetTwin: storedItem('petTwinId'),
  getKpopTransform: storedItem('kpopTransformId'),
  getPassportPhoto: storedItem('passportPhotoId'),
  getAnimeTransform: storedItem('animeTransformId'),
  getThaiEraTransform: storedItem('thaiEraTransformId'),
  getBridalTransform: storedItem('bridalTransformId'),
  getHairstyleItem: storedItem('hairstyleId'),

  deleteItem: {
    body: z.object({ userId, itemId: z.string(), itemType: HistoryItemTypeSchema }),
    response: DeleteItemResponseSchema,
  },
  deleteAllHistory: { body: z.object({ userId }), response: DeleteAllHistoryResponseSchema },
  sendSupportMessage: {
    body: z.object({ userId, message: z.string(), platform: z.string() }),
    response: SendSupportMessageResponseSchema,
  },
} satisfies Declarations<typeof scannerPaths>;
