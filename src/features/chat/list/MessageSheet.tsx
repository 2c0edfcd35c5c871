import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BottomSheet, type BottomSheetRef } from '@/elements/BottomSheet';
import { LightTheme } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import type { ChatMessage } from '@/platform/chat/types';
import { useConversation } from '../conversation/Conversation';
import { ChatSheetItem } from '../sheet/ChatSheetItem';
import { CHOICES, choicesFor, type MessageChoice } from './messageChoices';

export type MessageSheetRef = { present: (message: ChatMessage) => void };

type Props = { ref: Ref<MessageSheetRef>; onChoose: (choice: MessageChoice, message: ChatMessage) => void };

/** What can be done with a message. It closes first. */
export const MessageSheet = ({ ref, onChoose }: Props) => {
  const { i18n } = useI18n();
  const { userId } = useConversation();
  const padding = useBottomPadding();
  const sheet = useRef<BottomSheetRef>(null);
  const chosen = useRef<MessageChoice>(undefined);
  const [message, setMessage] = useState<ChatMessage>();

  useImperativeHandle(ref, () => ({
    present: (next) => {
      setMessage(next);
      sheet.current?.present();
    },
  }));

  const act = () => {
    const choice = chosen.current;
    chosen.current = undefined;
    if (choice && message) onChoose(choice, message);
  };

  return (
    <BottomSheet ref={sheet} backgroundStyle={styles.ground} onDismiss={act}>
      <View style={[styles.content, padding]}>
        {message &&
          choicesFor(message, userId).map((choice) => {
            const { title, ...rest } = CHOICES[choice];
            return (
              <ChatSheetItem
                key={choice}
                {...rest}
                title={i18n.t(title)}
                isDangerous={choice === 'remove' || choice === 'delete'}
                onPress={() => {
                  chosen.current = choice;
                  sheet.current?.dismiss();
                }}
              />
            );
          })}
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: LightTheme.colors.fillPrimary },
  content: { gap: 12, paddingTop: 28, paddingHorizontal: 16 },
});
