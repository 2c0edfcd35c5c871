import { element } from '../browser/element';

/** A browser's photos are its downloads. */
export const savePhoto = async (uri: string) => {
  element('a', { href: uri, download: 'Tavoro.png' }).click();
};
