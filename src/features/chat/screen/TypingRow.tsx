import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { useChatConfig } from '../apps/ChatConfig';
import { AssistantPicture } from '../header/AssistantPicture';
import { BusyDots } from '../streams/BusyDots';
import '../list/texts';

/** The assistant has the question, and no answer yet. */
export const TypingRow = () => {
  const { i18n } = useI18n();
  const { assistant } = useChatConfig();
  return (
    <View role="status" style={styles.row}>
      <AssistantPicture assistant={assistant} size={34} />
      <BusyDots />
      <Text text={i18n.t('texts.chat_ruvo_loading')} variant="secondary" style={styles.text} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60, marginHorizontal: 14 },
  text: { flex: 1 },
});
