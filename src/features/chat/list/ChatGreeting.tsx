import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { useChatConfig } from '../apps/ChatConfig';

/** Stands where nobody has said anything yet. */
export const ChatGreeting = () => {
  const { i18n } = useI18n();
  const { id } = useChatConfig();
  // About a report there is nothing to say before it is read.
  return id !== 'ehr' && <Text text={i18n.t(`texts.${id}_empty_chat_text`)} style={styles.greeting} />;
};

const styles = StyleSheet.create({ greeting: { paddingHorizontal: 14, paddingVertical: 20 } });
