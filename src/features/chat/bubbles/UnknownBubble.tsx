import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { bubbleStyles } from './bubbleStyles';
import type { MessageBubbleProps } from './MessageBubbleProps';

/** Something that this version of the app can't show. */
export const UnknownBubble = ({ variant }: MessageBubbleProps) => {
  const { i18n } = useI18n();
  const isOwn = variant === 'outgoing';
  return (
    <View style={[bubbleStyles[variant], bubbleStyles.words, isOwn ? bubbleStyles.own : bubbleStyles.ofAssistant]}>
      <Text text={i18n.t('texts.unknown_message_type')} variant={isOwn ? 'light' : 'primary'} />
      <Text text={i18n.t('texts.unreadable_message')} variant={isOwn ? 'quinary' : 'secondary'} />
    </View>
  );
};
