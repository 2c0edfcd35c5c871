import { getErrorDescription } from '../client/getErrorDescription';

/** Chosen add-ons were withdrawn: the cart is as good as before, but some have to be chosen again. */
export const isReselectAddons = (error: unknown) => getErrorDescription(error) === 'reselect addons';
