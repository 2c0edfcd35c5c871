import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { isHealthUser } from '@/health/healthUser';
import { requireSuccess } from '@/health/requireSuccess';
import { userRecord } from '@/health/userRecord';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { babyCryAnalyzerApiClient } from './api/babyCryAnalyzerApiClient';

/** What pays for analyses, and how many were made today, as far as it is known. */
type Balance = { credits: number; dailyUsageCount?: number };

/** Brings friends, and with them credits. Empty until it is known. */
export type Referral = { link: string; code: string };

/** Not a number until the service has told one. */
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

/** What an answer leaves out stays as it was. */
const saveReferral = (userId: string, heard: ReferralAnswer): Referral => {
  const known = queryClient.getQueryData<Referral>(referralKey(userId)) ?? readStoredReferral(userId);
  const referral = { link: heard?.referralLink || known.link, code: heard?.referralCode || known.code };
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
  // An answer without a count may be the first one of another day: the last count doesn't stay.
  return { credits, dailyUsageCount };
};

const generateReferralLink = async (userId: string, signal: AbortSignal) =>
  saveReferral(
    userId,
    await requireSuccess(babyCryAnalyzerApiClient.post('/generateReferralLinkBabyCry', { userId }, { signal })),
  );

/** The credits as the service told them last. Those that only the phone remembers don't count. */
export const getCredits = (userId: string) => {
  const { data, dataUpdatedAt } = queryClient.getQueryState<Balance>(balanceKey(userId)) ?? {};
  return dataUpdatedAt ? data?.credits : undefined;
};

/** Only the service knows how many analyses were made today, and whether one that didn't come was paid for. */
export const invalidateCredits = (userId: string) => queryClient.invalidateQueries({ queryKey: balanceKey(userId) });

/** An analysis has cost a credit. A balance that was asked for before that is out of date when it comes. */
export const setCredits = async (userId: string, credits: number) => {
  if (!isHealthUser(userId)) return;
  await queryClient.cancelQueries({ queryKey: balanceKey(userId) });
  queryClient.setQueryData<Balance>(balanceKey(userId), (known = readStoredBalance(userId)) => ({ ...known, credits }));
  creditsRecord.write(userId, credits);
};

/** A person's credits and referral link: at once as the phone knows them, soon as the service does. */
export const useCreditAccount = (userId: string) => {
  const balance = useQuery({
    queryKey: balanceKey(userId),
    queryFn: ({ signal }) => checkCredits(userId, signal),
    initialData: () => readStoredBalance(userId),
    initialDataUpdatedAt: 0,
    // While the app was away friends may have brought credits, or another day may have begun.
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
