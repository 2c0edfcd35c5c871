import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import type { AskToTryAgain } from './writeOnce';

/** `about` may be a whole message: its beginning is enough. */
const MAX_CHARACTERS = 100;

const shorten = (words: string) => (words.length > MAX_CHARACTERS ? `${words.slice(0, MAX_CHARACTERS)}…` : words);

/** Tells the user that a write may or may not have gone through, and asks whether to try again. */
export const askToTryAgain: AskToTryAgain = (what, about) =>
  new Promise((answer) =>
    showAlert(i18n.t('writes.unknown'), `${shorten(about)}\n\n${i18n.t(`writes.${what}_message`)}`, [
      { text: i18n.t('buttons.later'), style: 'cancel', onPress: () => answer(false) },
      { text: i18n.t(`writes.${what}`), onPress: () => answer(true) },
    ]),
  );
