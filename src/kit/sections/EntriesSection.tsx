import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext } from '@/base/flags';
import { Button } from '@/elements/Button';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { PharmacyChatDisclaimerSheet } from '@/entries/PharmacyChatDisclaimerSheet';
import { ReviewModal, type ReviewModalRef } from '@/entries/ReviewModal';
import { Sample } from '../Sample';

const WITH_CHAT = { ai_chat_enabled: true };

export const EntriesSection = () => {
  const review = useRef<ReviewModalRef>(null);
  const pharmacy = useRef<BottomSheetRef>(null);
  return (
    <>
      <Sample name="dialogs" row>
        <Button text="rate the app" fullWidth={false} variant="light" onPress={() => review.current?.open()} />
        <Button text="pharmacy" fullWidth={false} variant="light" onPress={() => pharmacy.current?.present()} />
      </Sample>
      <Sample name="assistant">
        <AppContext value={WITH_CHAT}>
          <View style={styles.corner}>
            <ChatAiButton onPress={() => {}} />
          </View>
        </AppContext>
      </Sample>
      <ReviewModal ref={review} />
      <PharmacyChatDisclaimerSheet ref={pharmacy} />
    </>
  );
};

const styles = StyleSheet.create({ corner: { height: 160 } });
