import { useMutation } from '@tanstack/react-query';
import type { EndpointBody } from '@/api/client/types';
import type { quizDataEndpoints } from './endpoints';
import { quizDataClient } from './quizDataClient';

type Answers = EndpointBody<'submitQuizData', typeof quizDataEndpoints>;

/** Hands in what a person answered. Nobody waits for it: the quiz goes on whether it arrives or not. */
export const useSubmitQuizData = () =>
  useMutation({ mutationFn: (answers: Answers) => quizDataClient.post('/submit', answers) });
