import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import { ProductsQueryResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import { QuizResponseSchema } from './schemas';

export const quizEndpoints = {
  getDentalQuiz: { queries: { lang: z.string().optional() }, response: QuizResponseSchema, errors: ApiErrorBody },
  getQuizSearchBrands: {
    description:
      'The clinics that match the answers. Each chosen add-on is a query parameter of that name, set to true.',
    queries: {
      quiz_type: z.string(),
      budget: z.string().optional(),
      sso: z.boolean().nullish(),
      user_location: z.string().optional(),
      page: z.number().optional(),
    },
    extraQueries: z.boolean(),
    response: ProductsQueryResponse,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
