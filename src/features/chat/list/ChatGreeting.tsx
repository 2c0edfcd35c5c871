import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { useChatConfig } from '../apps/ChatConfig';

/** Shown in an empty conversation. */
export const ChatGreeting = () => {
  const { i18n } = useI18n();
  const { id } = useChatConfig();
  // There is nothing to say about a report before it has been read.
  return id !== 'ehr' && <Text text={i18n.t(`texts.${id}_empty_chat_text`)} style={styles.greeting} />;
};

const styles = StyleSheet.create({ greeting: { paddingHorizontal: 14, paddingVertical: 20 } });
