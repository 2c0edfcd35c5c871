import { createDomElement } from '../browser/createDomElement';

/** A browser has no photo library, so the picture is downloaded. */
export const savePhoto = async (uri: string, name = 'Tavoro.png') => {
  createDomElement('a', { href: uri, download: name }).click();
};
