import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppContext } from '@/base/flags';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { useRequestInformation } from '@/contact/useRequestInformation';
import { Button } from '../Button';
import { Heading } from '../Heading';
import { haptics } from '../haptics';
import { NoContentPicture } from '../pictures/NoContentPicture';
import { Text } from '../Text';
import { useOneAtATime } from '../useOneAtATime';

type Props = {
  useTitle?: boolean;
  description?: string;
  /** The search found nothing: offers the chat instead of a retry. */
  useChatWithAdmin?: boolean;
  /** The search text, with which the chat starts. */
  notFoundText?: string;
  /** Tries again. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The one empty, not-found and error state of lists and screens. */
export const NoContentPlaceholder = ({
  useTitle = true,
  description,
  useChatWithAdmin,
  notFoundText,
  onPress,
  style,
  children,
}: Props) => {
  const { i18n } = useI18n();
  const { ai_chat_enabled } = useAppContext();
  const requestInformation = useRequestInformation();
  const { run } = useOneAtATime();

  const chat = () => {
    haptics.buttonPress();
    if (!ai_chat_enabled) return requestInformation.onPress();
    const message = notFoundText ? i18n.t('texts.search_not_found_text', { text: notFoundText }) : undefined;
    openRoute('chat', { screen: 'details', params: { message } });
  };

  const body = useChatWithAdmin ? i18n.t('texts.not_found_search_text') : description || i18n.t('texts.no_content');
  const button = useChatWithAdmin
    ? { text: i18n.t('buttons.chat_width_agent'), onPress: chat }
    : onPress && { text: i18n.t('buttons.retry_loading'), onPress: () => run(onPress) };

  return (
    <View style={[styles.container, style]}>
      <View>
        <NoContentPicture />
      </View>
      <View style={styles.texts}>
        {useTitle && <Heading text={i18n.t('texts.oh_oh')} size="xxl" textAlign="center" />}
        <Text text={body} size="lg" variant="secondary" textAlign="center" />
        {button && <Button {...button} fullWidth={false} size="lg" textSize="lg" style={styles.button} />}
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  texts: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  button: { minWidth: 162 },
});
