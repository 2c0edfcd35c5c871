/**
 * An address as reports may hold it. Queries carry one-time codes and positions, and the way to a sign-in the phone
 * number.
 */
export const redactUrl = (address: string) => address.replace(/[?#].*$/s, '').replace(/(\/logins\/)[^/]+/, '$1number');
