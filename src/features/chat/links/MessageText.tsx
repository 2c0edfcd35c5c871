import type { TextVariant } from '@/elements/colors/variantColor';
import { Paragraphs } from './Paragraphs';
import { useLinkTargets } from './useLinkTargets';

type Props = { text: string; variant?: TextVariant; onLongPress?: () => void };

/** The text of a message. Its links can be pressed; those of the shop open in the app. */
export const MessageText = (props: Props) => <Paragraphs {...props} targets={useLinkTargets(props.text)} />;
