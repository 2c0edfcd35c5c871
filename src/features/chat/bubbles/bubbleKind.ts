import { CHAT_PICTURES_HOST } from '@/base/config';
import type { ChatMessage } from '@/platform/chat/types';

export type BubbleKind = 'text' | 'admin' | 'picture' | 'video' | 'voice' | 'file' | 'unknown';

const PICTURE = /\.(jpe?g|png|gif|webp|heic|heif|bmp|avif)$/i;
const VIDEO = /\.(mp4|mov|m4v|webm|avi|mkv|3gp)$/i;

/** The team's pictures have no MIME type, but come from a host of their own. */
const isPictureOfTeam = (address: string) =>
  Boolean(CHAT_PICTURES_HOST) &&
  URL.canParse(address) &&
  `.${new URL(address).host}`.endsWith(`.${CHAT_PICTURES_HOST}`);

const kindOfFile = ({ type, name, url, thumbnails }: NonNullable<ChatMessage['file']>): BubbleKind => {
  if (/;\s*sbu_type=voice/i.test(type)) return 'voice';
  if (type.startsWith('image/') || (!type && PICTURE.test(name))) return 'picture';
  if (type.startsWith('video/') || (!type && VIDEO.test(name))) return 'video';
  return isPictureOfTeam(thumbnails[0] ?? url) ? 'picture' : 'file';
};

export const bubbleKindOf = ({ kind, file }: Pick<ChatMessage, 'kind' | 'file'>): BubbleKind => {
  if (kind === 'file') return file ? kindOfFile(file) : 'unknown';
  return kind === 'user' ? 'text' : kind;
};
