import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { useAppContext } from '@/base/flags';
import { openRoute } from '@/base/routes/navigation';
import type { ChatRouteParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { heavyShadow } from '@/elements/heavyShadow';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { trackInAppChat } from '@/events/chatEvents';
import { ChatInvitation } from './ChatInvitation';
import { clearBadge, useChatBadge } from './chatBadge';
import { AssistantFace } from './drawings/AssistantFace';
import { useDailyInvitation } from './useDailyInvitation';

type Props = {
  /** How much higher than usual the button is. */
  offset?: number;
} & (
  | { onPress: () => void }
  /** The parameters of the chat's page, such as the first message. */
  | { question: ChatRouteParams }
);

const Entry = ({ offset = 0, ...target }: Props) => {
  const { i18n } = useI18n();
  const badgeCount = useChatBadge();
  const { isInviting, stopInviting } = useDailyInvitation();
  const shift = useSharedValue(100);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  useEffect(() => {
    shift.set(withDelay(750, withSpring(0, { damping: 100, stiffness: 300 })));
  }, [shift]);

  const press = () => {
    haptics.buttonPress();
    trackInAppChat();
    clearBadge();
    stopInviting();
    if ('onPress' in target) target.onPress();
    else openRoute('chat', { screen: 'details', params: target.question });
  };

  const name = badgeCount > 0 ? i18n.t('buttons.ask_ai_unread', { count: badgeCount }) : i18n.t('buttons.ask_ai');
  return (
    <>
      {isInviting && <ChatInvitation offset={offset} onPress={press} />}
      <Animated.View style={[styles.place, { bottom: 8 + offset }, slide]}>
        <Pressable role="button" aria-label={name} style={styles.button} onPress={press}>
          <AssistantFace size={SIZE} />
        </Pressable>
        {badgeCount > 0 && (
          <View style={styles.badge} pointerEvents="none" aria-hidden>
            <Text text={badgeCount > 99 ? '99+' : String(badgeCount)} variant="light" weight="extra-bold" size="xxss" />
          </View>
        )}
      </Animated.View>
    </>
  );
};

/** Opens the chat with the AI assistant. Placed at the lower right of the shop's screens. */
export const ChatAiButton = (props: Props) => {
  const { ai_chat_enabled } = useAppContext();
  return ai_chat_enabled ? <Entry {...props} /> : null;
};

const SIZE = moderateScale(64, 1);

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 12, zIndex: 20 },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 8, y: 2, opacity: 0.16, color: colors.shadowDefault }),
  },
  badge: { position: 'absolute', top: -2, right: 2, ...disc(20), backgroundColor: colors.fillWarning },
});
