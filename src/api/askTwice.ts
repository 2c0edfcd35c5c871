/** A marketplace that says no will say no again, unless it was only asked too often. */
const isRefusal = (error: Error) => 'status' in error && error.status !== 429 && Number(error.status) < 500;

/** For queries whose failure nobody is told of, so that nobody can ask again: the app does it once by itself. */
export const askTwice = { retry: (failures: number, error: Error) => failures < 1 && !isRefusal(error) };
