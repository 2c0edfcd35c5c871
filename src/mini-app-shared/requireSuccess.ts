import { ApiRequestError } from '@/api/client/ApiRequestError';

/** Rejects if the response says `success: false`. The tools' services report some failures only in this way, with status 200. */
export const requireSuccess = async <Answer extends { success?: boolean }>(request: Promise<Answer>) => {
  const answer = await request;
  if (answer?.success === false) throw new ApiRequestError({ status: 200, body: answer });
  return answer;
};
