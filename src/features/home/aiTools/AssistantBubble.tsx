import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { later } from '@/elements/later';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { PALE } from './ToolCard';

const Room = ({ height }: { height: number }) => <View style={{ height }} />;

const QuickActions = later(() => import('./QuickActions').then((module) => module.QuickActions), Room);

/** The assistant offers a talk, with a specialist at hand for the commonest questions. */
export const AssistantBubble = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.bubble}>
      <LinearGradient colors={PALE} style={StyleSheet.absoluteFill} />
      <View style={styles.words}>
        <Text text={i18n.t('texts.ruvo_chat_welcome_message')} size="lg" weight="semibold" style={styles.message} />
        <Icon name="quote" size={16} />
      </View>
      <QuickActions height={moderateScale(34)} />
    </View>
  );
};

const styles = StyleSheet.create({
  bubble: { gap: 10, paddingVertical: 10, borderRadius: 8, overflow: 'hidden' },
  words: { flexDirection: 'row', gap: 8, paddingHorizontal: 10 },
  message: { flex: 1 },
});
