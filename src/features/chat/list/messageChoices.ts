import type { IconName } from '@/elements/iconNames';
import type { ChatMessage } from '@/platform/chat/types';
import { bubbleKindOf } from '../bubbles/bubbleKind';
import { streamOf } from '../replies/streamedAnswer';

export type MessageChoice = 'resend' | 'copy' | 'edit' | 'save' | 'remove' | 'delete';

export const CHOICES = {
  resend: { title: 'buttons.retry_message' },
  copy: { title: 'buttons.copy_message', icon: 'copy' },
  edit: { title: 'buttons.edit_message', icon: 'pencil' },
  save: { title: 'buttons.save_file', icon: 'download' },
  /** Instead of `delete` for a message that never reached the service. */
  remove: { title: 'buttons.remove_message' },
  delete: { title: 'buttons.delete_message', icon: 'trash' },
} as const satisfies Record<MessageChoice, { title: string; icon?: IconName }>;

/** The actions that a long press on a message offers. */
export const choicesFor = (message: ChatMessage, userId: string): MessageChoice[] => {
  const { kind, status, senderId, text } = message;
  if ((kind !== 'user' && kind !== 'file') || status === 'pending' || streamOf(text)) return [];
  if (status === 'failed') return ['resend', 'remove'];
  const isOwn = senderId === userId;
  if (kind === 'user') return isOwn ? ['copy', 'edit', 'delete'] : ['copy'];
  const saved: MessageChoice[] = bubbleKindOf(message) === 'voice' ? [] : ['save'];
  return isOwn ? [...saved, 'delete'] : saved;
};
