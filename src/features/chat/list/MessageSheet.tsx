import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import type { ChatMessage } from '@/platform/chat/types';
import { useConversation } from '../conversation/Conversation';
import { ChatSheetItem } from '../sheet/ChatSheetItem';
import { CHOICES, choicesFor, type MessageChoice } from './messageChoices';

type Act = (choice: MessageChoice) => unknown;

export type MessageSheetRef = { present: (message: ChatMessage, act: Act) => void };

/** The actions on a message. */
export const MessageSheet = ({ ref }: { ref: Ref<MessageSheetRef> }) => {
  const { i18n } = useI18n();
  const { userId } = useConversation();
  const padding = useBottomPadding();
  const sheet = useRef<BottomSheetRef>(null);
  const [shown, setShown] = useState<{ message: ChatMessage; act: Act }>();

  useImperativeHandle(ref, () => ({
    present: (message, act) => {
      setShown({ message, act });
      sheet.current?.present();
    },
  }));

  return (
    <BottomSheet ref={sheet} backgroundStyle={styles.background}>
      <View style={[styles.content, padding]}>
        {shown &&
          choicesFor(shown.message, userId).map((choice) => {
            const { title, ...rest } = CHOICES[choice];
            return (
              <ChatSheetItem
                key={choice}
                {...rest}
                title={i18n.t(title)}
                isDangerous={choice === 'remove' || choice === 'delete'}
                onPress={() => shown.act(choice)}
              />
            );
          })}
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  background: { backgroundColor: colors.fillPrimary },
  content: { gap: 12, paddingTop: 28, paddingHorizontal: 16 },
});
