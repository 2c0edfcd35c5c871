import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import type { AskToTryAgain } from './writeOnce';

/** Of a long message the beginning is enough. */
const MAX_CHARACTERS = 100;

const shorten = (words: string) => (words.length > MAX_CHARACTERS ? `${words.slice(0, MAX_CHARACTERS)}…` : words);

/** Tells the person that it isn't known whether something was done, and asks what to do about it. */
export const askToTryAgain: AskToTryAgain = (what, about) =>
  new Promise((answer) =>
    showAlert(i18n.t('writes.unknown'), `${shorten(about)}\n\n${i18n.t(`writes.${what}_message`)}`, [
      { text: i18n.t('buttons.later'), style: 'cancel', onPress: () => answer(false) },
      { text: i18n.t(`writes.${what}`), onPress: () => answer(true) },
    ]),
  );
