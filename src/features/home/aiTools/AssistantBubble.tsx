import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { lazyPart } from '@/elements/lazyPart';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { PALE_GRADIENT } from './ToolCard';

const Placeholder = ({ height }: { height: number }) => <View style={{ height }} />;

const QuickActions = lazyPart(() => import('./QuickActions').then((module) => module.QuickActions), Placeholder);

/** The assistant's greeting, with shortcuts to its specialists. */
export const AssistantBubble = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.bubble}>
      <LinearGradient colors={PALE_GRADIENT} style={StyleSheet.absoluteFill} />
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
