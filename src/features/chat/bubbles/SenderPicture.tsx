import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import type { ChatMessage } from '@/platform/chat/types';
import { useChatConfig } from '../apps/ChatConfig';
import { AssistantPicture } from '../header/AssistantPicture';
import { isHumanAgentMessage } from '../replies/isHumanAgentMessage';

/** The picture beside an answer: the assistant's face, or the team's icon. */
export const SenderPicture = ({ message }: { message: ChatMessage }) => {
  const { assistant } = useChatConfig();
  return (
    <View style={styles.circle}>
      {isHumanAgentMessage(message) ? (
        <Icon name="support" size={16} variant="brand" />
      ) : (
        <AssistantPicture assistant={assistant} size={21} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { ...disc(28), borderWidth: 1, borderColor: colors.borderDefault, backgroundColor: colors.fillLight },
});
