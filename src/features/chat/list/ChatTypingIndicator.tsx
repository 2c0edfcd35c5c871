import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useChatConfig } from '../apps/ChatConfig';
import { AssistantPicture } from '../header/AssistantPicture';
import { useChatState } from '../replies/ChatState';

/** Shown while the assistant is working on an answer. */
export const ChatTypingIndicator = () => {
  const { i18n } = useI18n();
  const { assistant } = useChatConfig();
  const { showTypingIndicator } = useChatState();
  if (!showTypingIndicator) return null;
  return (
    <View role="status" style={styles.row}>
      <View style={styles.circle}>
        <AssistantPicture assistant={assistant} size={25} />
      </View>
      <Loader style={styles.loader} />
      <Text text={i18n.t('texts.chat_ruvo_loading')} variant="secondary" style={styles.words} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60, paddingHorizontal: 14 },
  circle: { ...disc(34), borderWidth: 1, borderColor: colors.borderDefault, backgroundColor: colors.fillLight },
  loader: { transform: [{ scale: 0.9 }] },
  words: { flex: 1 },
});
