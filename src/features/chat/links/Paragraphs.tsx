import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { TextVariant } from '@/elements/colors/variantColor';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { bubbleStyles } from '../bubbles/bubbleStyles';
import { openMessageLink } from './openMessageLink';
import { splitLinks } from './splitLinks';
import type { LinkTarget } from './useLinkTargets';

type Props = {
  text: string;
  variant?: TextVariant;
  targets?: readonly LinkTarget[];
  /** The long press of the bubble around the text. Links need it too, as they take the touches on them. */
  onLongPress?: () => void;
};

const Paragraph = memo(({ text, variant, targets = [], onLongPress }: Props) => {
  const { run } = useOneAtATime();
  return (
    <Text variant={variant} style={bubbleStyles.text}>
      {splitLinks(text).map((part, index) => {
        if (!part.isLink) return part.text;
        const target = targets.find(({ link }) => link === part.text);
        return (
          <Text
            key={index}
            role="link"
            variant={variant}
            style={[bubbleStyles.text, styles.link]}
            onPress={() => run(() => openMessageLink(part.text, target))}
            onLongPress={onLongPress}
          >
            {part.text}
          </Text>
        );
      })}
    </Text>
  );
});

/** Each paragraph is memoized: while a long answer grows, only its last lines are rendered again. */
export const Paragraphs = ({ text, ...look }: Props) =>
  // An empty text would have no height.
  text.split('\n').map((paragraph, index) => <Paragraph key={index} {...look} text={paragraph || ' '} />);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
