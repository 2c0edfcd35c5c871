import { randomBytes, randomInt } from 'node:crypto';

/** The phone number that signs in without a text message, and its code. */
export const DEMO_PHONE = '5550123467';
export const DEMO_CODE = '1234';

const CODE_LIFETIME_MS = 5 * 60_000;

export type User = {
  id: number;
  /** National digits, as the app sends them. */
  mobile: string;
  countryCode: string | null;
  firstName: string | null;
  lastName: string | null;
  nationalId: string | null;
  gender: string | null;
  /** "yyyy-MM-dd" */
  birthday: string | null;
  /** The coupons in the wallet, and how often each was used. */
  coupons: Map<number, number>;
  /** The coupon put on the next bill at a branch. */
  walkInCoupon: { couponId: number; branchId: number } | null;
};

type SentCode = { code: string; ref: string; sentAt: Date };

export const DEMO_USER = 7001;

const mali: Omit<User, 'coupons'> = {
  id: DEMO_USER,
  mobile: DEMO_PHONE,
  countryCode: 'th',
  firstName: 'Mali',
  lastName: 'Srisuk',
  nationalId: null,
  gender: 'female',
  birthday: '1992-08-14',
  walkInCoupon: null,
};

/** Users, sessions by token, and the last code that was sent to each number. */
export const createAccounts = () => ({
  users: new Map<number, User>([[DEMO_USER, { ...mali, coupons: new Map([[901, 0]]) }]]),
  sessions: new Map<string, number>(),
  /** Each new token, with the one that it replaces. That one remains valid until the new one is used. */
  replaced: new Map<string, string>(),
  codes: new Map<string, SentCode>(),
});

export type Accounts = ReturnType<typeof createAccounts>;

export const findUser = ({ users }: Accounts, mobile: string, countryCode?: string) =>
  [...users.values()].find(
    (user) => user.mobile === mobile && (!countryCode || !user.countryCode || user.countryCode === countryCode),
  );

export const register = ({ users }: Accounts, mobile: string, countryCode: string): User => {
  const user: User = {
    id: Math.max(...users.keys()) + 1,
    mobile,
    countryCode,
    firstName: null,
    lastName: null,
    nationalId: null,
    gender: null,
    birthday: null,
    coupons: new Map(),
    walkInCoupon: null,
  };
  users.set(user.id, user);
  return user;
};

/** No text message is sent, so the code is also printed to the console. */
export const sendCode = ({ codes }: Accounts, mobile: string, sentAt: Date) => {
  const sent = {
    code: String(randomInt(10_000)).padStart(4, '0'),
    ref: randomBytes(3).toString('hex').slice(0, 4).toUpperCase(),
    sentAt,
  };
  codes.set(mobile, sent);
  if (!process.env.JEST_WORKER_ID)
    console.log(`Text message to ${mobile}: ${sent.code} is your Tavoro code (${sent.ref})`);
  return sent;
};

/** Each code is valid once, for five minutes. */
export const takeCode = ({ codes }: Accounts, mobile: string, code: string, now: Date) => {
  if (mobile === DEMO_PHONE && code === DEMO_CODE) return true;
  const sent = codes.get(mobile);
  if (sent?.code !== code || now.getTime() - sent.sentAt.getTime() > CODE_LIFETIME_MS) return false;
  codes.delete(mobile);
  return true;
};

export const openSession = ({ sessions }: Accounts, user: User) => {
  const token = randomBytes(24).toString('base64url');
  sessions.set(token, user.id);
  return token;
};
