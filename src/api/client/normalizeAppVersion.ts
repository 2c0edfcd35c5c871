/** The server is told no patch numbers: 3.12.7 is sent as 3.12.0. */
export const normalizeAppVersion = (version: string) => version.replace(/(\d+\.\d+)\.\d+$/, '$1.0');
