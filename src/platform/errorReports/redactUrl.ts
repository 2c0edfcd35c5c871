/** A URL for reports, without its query (one-time codes, positions) and without the phone number of a sign-in. */
export const redactUrl = (address: string) => address.replace(/[?#].*$/s, '').replace(/(\/logins\/)[^/]+/, '$1number');
