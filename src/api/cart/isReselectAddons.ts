import { getErrorDescription } from '../client/getErrorDescription';

/** Chosen add-ons were withdrawn. The cart still exists, but can't be read until the user has chosen others. */
export const isReselectAddons = (error: unknown) => getErrorDescription(error) === 'reselect addons';
