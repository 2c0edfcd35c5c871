import { element } from '../browser/element';

/** A browser's photos are its downloads. */
export const savePhoto = async (uri: string, name = 'Tavoro.png') => {
  element('a', { href: uri, download: name }).click();
};
