export type User = {
  id: number;
  mobile: string;
};

/** People, their sessions by token and the last one-time code sent to each number. */
export const createAccounts = () => ({
  users: new Map<number, User>(),
  sessions: new Map<string, number>(),
  codes: new Map<string, string>(),
});
