/** A marketplace that says no will say no again. */
const isRefusal = (error: Error) => 'status' in error && Number(error.status) < 500;

/** For queries whose failure nobody is told of, so that nobody can ask again: the app does it once by itself. */
export const askTwice = { retry: (failures: number, error: Error) => failures < 1 && !isRefusal(error) };
