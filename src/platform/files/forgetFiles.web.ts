import { takeAllBack } from './lentContent';

/** Nothing that was lent outlives a browser's page. */
export const clearLentFiles = () => {};

/** Leaves no picture, recording or report that could still be opened. */
export const forgetFiles = async (): Promise<void> => takeAllBack();
