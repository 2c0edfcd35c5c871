/** For records that an answer lacks by mistake, or because there are none yet. Who leaves them out twice has none. */
export const askTwice = async <Records>(ask: () => Promise<Records | undefined>, none: Records): Promise<Records> =>
  (await ask()) ?? (await ask()) ?? none;
