/*
 * Shares texts and files from a browser. A text goes through the dialog built here, whose main
 * button copies it. A file goes to the browser's own share sheet if that accepts it, and otherwise
 * to the same dialog, whose button then downloads it. Either way the caller learns whether the
 * user shared or dismissed, and gets a rejection if the action itself fails.
 */
import { createDomElement } from '../browser/createDomElement';
import { openSystemDialog } from '../browser/openSystemDialog';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import { readBlob } from '../files/blobUris';
import { withTempFile } from '../files/withTempFile';
import { copyText } from './copyText';
import type { SharedFile, SharedText, ShareResult } from './types';

const WORDS = {
  en: { share: 'Share', copy: 'Copy', save: 'Save', cancel: 'Cancel' },
  th: { share: 'แชร์', copy: 'คัดลอก', save: 'บันทึก', cancel: 'ยกเลิก' },
  id: { share: 'Bagikan', copy: 'Salin', save: 'Simpan', cancel: 'Batal' },
};

type Offer = { title?: string; text?: string; action: 'copy' | 'save'; share: () => Promise<void> };

/** Shows a share sheet like a phone's, with the one action that works in every browser. */
const open = ({ title, text = '', action, share }: Offer) =>
  new Promise<ShareResult>((done) => {
    const { lang } = document.documentElement;
    // Any language but Thai and Indonesian, also an empty one, gets the English words.
    const words = lang === 'th' || lang === 'id' ? WORDS[lang] : WORDS.en;
    const heading = title ?? words.share;
    const dismiss = () => {
      close();
      done('dismissed');
    };
    const shareButton = createDomElement('button', { type: 'button' }, words[action]);
    shareButton.addEventListener('click', () => {
      // Closed first: a browser that refuses access to its clipboard can't copy while a dialog is open.
      close();
      // The outer promise follows this one, so a failed copy or download rejects for the caller.
      done(share().then(() => 'shared'));
    });
    const cancelButton = createDomElement('button', { type: 'button' }, words.cancel);
    cancelButton.addEventListener('click', dismiss);
    // The handlers above use close, which is set only here, so none of them may run before
    // openSystemDialog has returned.
    const close = openSystemDialog(
      { className: 'share', label: heading, onBack: dismiss },
      createDomElement('h2', {}, heading),
      createDomElement('p', {}, text),
      shareButton,
      cancelButton,
    );
  });

export const shareText = ({ message, title }: SharedText) =>
  open({
    title,
    text: message,
    action: 'copy',
    share: async () => {
      await copyText(message);
      sendCallToSandbox('share', 'text', { title, message });
    },
  });

/** Opens the phone's own share sheet, if its browser can. */
const shareWithPhone = async (data: ShareData): Promise<ShareResult> => {
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    // The browser rejects with AbortError when the user closes its sheet, so this one error
    // becomes a normal result.
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};

const offerFile = async ({ uri, name, mimeType, title, message }: SharedFile) => {
  const file = new File([await readBlob(uri)], name, { type: mimeType });
  const data = { files: [file], title, text: message };
  // A browser without canShare gives undefined here and gets the dialog, like one that refuses
  // this kind of file.
  if (navigator.canShare?.(data)) return shareWithPhone(data);
  return open({
    title,
    text: message ?? name,
    action: 'save',
    share: async () => {
      createDomElement('a', { href: uri, download: name }).click();
      sendCallToSandbox('share', 'file', { title, message, name, mimeType });
    },
  });
};

/** Shares a file and deletes it soon after, even if the user cancels. */
export const shareFile = (file: SharedFile) => withTempFile(file.uri, () => offerFile(file));
