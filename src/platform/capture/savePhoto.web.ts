import { createDomElement } from '../browser/createDomElement';

/** A browser's photos are its downloads. */
export const savePhoto = async (uri: string, name = 'Tavoro.png') => {
  createDomElement('a', { href: uri, download: name }).click();
};
