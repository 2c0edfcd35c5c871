import { element } from '../browser/element';
import { openSystemDialog } from '../browser/openSystemDialog';
import { reportCall } from '../browser/reportCall';
import type { SharedFile, SharedText, ShareResult } from './types';

export type { ShareResult } from './types';

type Offer = { title?: string; text?: string; action: string; share: () => void | Promise<void> };

/** The phone's sheet, with the one thing that every browser can do with what is shared. */
const open = ({ title = 'Share', text = '', action, share }: Offer) =>
  new Promise<ShareResult>((done, fail) => {
    const end = (result: ShareResult) => {
      close();
      done(result);
    };
    const shareButton = element('button', { type: 'button' }, action);
    shareButton.addEventListener('click', async () => {
      try {
        await share();
        end('shared');
      } catch (error) {
        close();
        fail(error);
      }
    });
    const cancelButton = element('button', { type: 'button' }, 'Cancel');
    cancelButton.addEventListener('click', () => end('dismissed'));
    const close = openSystemDialog(
      { className: 'share', label: title, onBack: () => end('dismissed') },
      element('h2', {}, title),
      element('p', {}, text),
      shareButton,
      cancelButton,
    );
  });

export const shareText = ({ message, title }: SharedText) =>
  open({
    title,
    text: message,
    action: 'Copy',
    share: async () => {
      await navigator.clipboard.writeText(message);
      reportCall('share', 'text', { title, message });
    },
  });

/** The sheet of the phone itself, which its browser can open. */
const shareWithPhone = async (data: ShareData): Promise<ShareResult> => {
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};

export const shareFile = async ({ uri, name, mimeType, title, message }: SharedFile) => {
  const file = new File([await (await fetch(uri)).blob()], name, { type: mimeType });
  const data = { files: [file], title, text: message };
  if (navigator.canShare?.(data)) return shareWithPhone(data);
  return open({
    title,
    text: message ?? name,
    action: 'Save',
    share: () => {
      element('a', { href: uri, download: name }).click();
      reportCall('share', 'file', { title, message, name, mimeType });
    },
  });
};
