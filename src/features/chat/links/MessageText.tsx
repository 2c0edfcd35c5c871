import type { TextVariant } from '@/elements/variantColor';
import { Paragraphs } from './Paragraphs';
import { useLinkTargets } from './useLinkTargets';

type Props = { text: string; variant?: TextVariant };

/** What somebody wrote: it can be selected, and its links pressed. Those of the shop open in the app. */
export const MessageText = ({ text, variant }: Props) => (
  <Paragraphs text={text} variant={variant} targets={useLinkTargets(text)} />
);
