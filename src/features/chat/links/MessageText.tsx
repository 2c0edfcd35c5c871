import { StyleSheet } from 'react-native';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { TextVariant } from '@/elements/variantColor';
import { bubbleStyles } from '../bubbles/bubbleStyles';
import { openMessageLink } from './openMessageLink';
import { splitLinks } from './splitLinks';
import { useLinkTargets } from './useLinkTargets';

type Props = { text: string; variant?: TextVariant };

/** What somebody wrote: it can be selected, and its links pressed. Those of the shop open in the app. */
export const MessageText = ({ text, variant = 'primary' }: Props) => {
  const targets = useLinkTargets(text);
  const { run } = useOneAtATime();
  let place = 0;
  return (
    <Text selectable variant={variant} style={bubbleStyles.text}>
      {splitLinks(text).map((part) => {
        const key = place;
        place += part.text.length;
        if (!part.isLink) return part.text;
        const target = targets.find(({ link }) => link === part.text);
        return (
          <Text
            key={key}
            role="link"
            variant={variant}
            style={[bubbleStyles.text, styles.link]}
            onPress={() => run(() => openMessageLink(part.text, target))}
          >
            {part.text}
          </Text>
        );
      })}
    </Text>
  );
};

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
