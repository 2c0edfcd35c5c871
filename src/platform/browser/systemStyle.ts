import { createDomElement } from './createDomElement';

/** The app's fonts. Only those of one country are registered, and each weight is a family of its own. */
const REGULAR = 'NotoSansThai-Regular, TestSohne-Kraftig, Emoji, sans-serif';
const STRONG = 'NotoSansThai-SemiBold, TestSohne-Dreiviertelfett, Emoji, sans-serif';

/** Styles for the dialogs and notifications that an Android phone shows over the app. */
const STYLE = `
.system { box-sizing: border-box; border: 0; padding: 0; color: #16191a; font: 400 14px/1.5 ${REGULAR}; }
dialog.system::backdrop { background: rgb(22 25 26 / .5); }
.system:focus { outline: none; }
.system button { border: 0; background: none; color: inherit; font: inherit; cursor: pointer; }
.system button:hover, .system button:focus-visible { background: #eef5ff; outline: none; }
.system h2 { margin: 0; font: 400 18px/1.4 ${STRONG}; }
.system p { margin: 12px 0 0; color: #5b666c; white-space: pre-line; overflow-wrap: anywhere; }

.alert { width: min(312px, 100vw - 48px); max-height: 90vh; padding: 24px 24px 16px; border-radius: 16px; }
.alert-buttons { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 20px -8px 0; }
.alert-buttons button {
  min-width: 64px; min-height: 48px; padding: 0 12px; border-radius: 24px; color: #338bff; font-family: ${STRONG};
}
.alert-buttons button.cancel { color: #5b666c; }
.alert-buttons button.destructive { color: #d92d20; }

.share { width: 100%; max-width: none; margin: auto 0 0; padding: 24px 24px 16px; border-radius: 16px 16px 0 0; }
.share p { display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: 4; overflow: hidden; }
.share button { display: block; width: 100%; min-height: 48px; margin-top: 8px; border-radius: 24px; font-family: ${STRONG}; }

.browser { width: 100%; height: 100%; max-width: none; max-height: none; }
.browser[open] { display: flex; flex-direction: column; }
.browser header { display: flex; align-items: center; gap: 4px; min-height: 56px; background: #f5f8fa; }
.browser header button { width: 48px; height: 48px; border-radius: 24px; font-size: 18px; }
.browser iframe { flex: 1; border: 0; }

.notice { inset: 8px 8px auto; width: auto; border-radius: 16px; box-shadow: 0 8px 32px rgb(22 25 26 / .25); }
.notice button { width: 100%; min-height: 56px; padding: 12px 16px; border-radius: 16px; text-align: start; }
.notice strong { display: block; font: 400 1em/1.5 ${STRONG}; }
`;

let isThere = false;

export const addSystemStyle = () => {
  if (isThere) return;
  isThere = true;
  document.head.append(createDomElement('style', {}, STYLE));
};
