import { ApiRequestError } from '@/api/client/ApiRequestError';

/** The tools' services say no in two ways: with a status, or with an answer that looks well. Here both fail alike. */
export const requireSuccess = async <Answer extends { success?: boolean }>(asked: Promise<Answer>) => {
  const answer = await asked;
  if (answer?.success === false) throw new ApiRequestError({ alias: 'What was asked', status: 200, body: answer });
  return answer;
};
