import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { isHealthUser } from '@/mini-app-shared/healthUser';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { userRecord } from '@/mini-app-shared/userRecord';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { babyCryAnalyzerApiClient } from './api/babyCryAnalyzerApiClient';

/** Each analysis costs a credit. `dailyUsageCount` is the number of analyses today, if it is known. */
type Balance = { credits: number; dailyUsageCount?: number };

/** A link and code to invite friends, which earns credits. Empty until they are known. */
export type Referral = { link: string; code: string };

/** `NaN` until the service has sent a number. */
const creditsRecord = userRecord('baby_cry_analyzer_credits', Number.NaN);
const codeRecord = userRecord('baby_cry_analyzer_referral_code', '');
const linkRecord = userRecord('baby_cry_analyzer_referral_link', '');

const readStoredBalance = (userId: string): Balance => ({ credits: creditsRecord.read(userId) });
const readStoredReferral = (userId: string): Referral => ({
  link: linkRecord.read(userId),
  code: codeRecord.read(userId),
});

const balanceKey = (userId: string) => ['baby_cry_analyzer_balance', userId];
const referralKey = (userId: string) => ['baby_cry_analyzer_referral', userId];

type ReferralAnswer = { referralLink?: string; referralCode?: string } | null;

/** Fields that the answer lacks keep their value. */
const saveReferral = (userId: string, answer: ReferralAnswer): Referral => {
  const known = queryClient.getQueryData<Referral>(referralKey(userId)) ?? readStoredReferral(userId);
  const referral = { link: answer?.referralLink || known.link, code: answer?.referralCode || known.code };
  linkRecord.write(userId, referral.link);
  codeRecord.write(userId, referral.code);
  return referral;
};

export const checkCredits = async (userId: string, signal?: AbortSignal): Promise<Balance> => {
  const answer = await requireSuccess(babyCryAnalyzerApiClient.post('/checkCreditsBabyCry', { userId }, { signal }));
  if (typeof answer?.credits !== 'number') throw new ExpectedError('The balance did not come');
  const { credits, dailyAnalysisCount: dailyUsageCount } = answer;
  creditsRecord.write(userId, credits);
  queryClient.setQueryData(referralKey(userId), saveReferral(userId, answer));
  // Without a count in the answer, the last one isn't kept: it may be from another day.
  return { credits, dailyUsageCount };
};

const generateReferralLink = async (userId: string, signal: AbortSignal) =>
  saveReferral(
    userId,
    await requireSuccess(babyCryAnalyzerApiClient.post('/generateReferralLinkBabyCry', { userId }, { signal })),
  );

/** The credits in the service's last answer. `undefined` if only the number stored on the phone is known. */
export const getCredits = (userId: string) => {
  const { data, dataUpdatedAt } = queryClient.getQueryState<Balance>(balanceKey(userId)) ?? {};
  return dataUpdatedAt ? data?.credits : undefined;
};

/** Call this after each analysis. Only the service knows today's count, and whether a failed analysis was charged. */
export const invalidateCredits = (userId: string) => queryClient.invalidateQueries({ queryKey: balanceKey(userId) });

/** Call this when an analysis was paid. Running requests are cancelled, as their balance would be out of date. */
export const setCredits = async (userId: string, credits: number) => {
  if (!isHealthUser(userId)) return;
  await queryClient.cancelQueries({ queryKey: balanceKey(userId) });
  queryClient.setQueryData<Balance>(balanceKey(userId), (known = readStoredBalance(userId)) => ({ ...known, credits }));
  creditsRecord.write(userId, credits);
};

/** A user's credits and referral link: at first as stored on the phone, then from the service. */
export const useCreditAccount = (userId: string) => {
  const balance = useQuery({
    queryKey: balanceKey(userId),
    queryFn: ({ signal }) => checkCredits(userId, signal),
    initialData: () => readStoredBalance(userId),
    initialDataUpdatedAt: 0,
    // While the app was in the background, invited friends may have earned credits, or a new day may have begun.
    refetchOnWindowFocus: true,
  });
  const referral = useQuery({
    queryKey: referralKey(userId),
    queryFn: ({ signal }) => generateReferralLink(userId, signal),
    initialData: () => readStoredReferral(userId),
    initialDataUpdatedAt: 0,
  });
  return {
    ...balance.data,
    referral: referral.data,
    refresh: async () => {
      await balance.refetch();
      await referral.refetch();
    },
  };
};
