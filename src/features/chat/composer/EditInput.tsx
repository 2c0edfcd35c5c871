import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { useFocusOnceOpen } from '@/elements/inputs/useFocusOnceOpen';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation } from '../conversation/Conversation';
import { useChatToast } from '../useChatToast';
import { useEditedMessage } from './EditedMessage';
import { MessageField } from './MessageField';

/** The input for changing a sent message. If saving fails, the text stays in the field. */
export const EditInput = ({ message }: { message: ChatMessage }) => {
  const { i18n } = useI18n();
  const { edit } = useConversation();
  const [, setEdited] = useEditedMessage();
  const { run, isBusy } = useOneAtATime();
  const showToast = useChatToast();
  const [text, setText] = useState(message.text);
  // The user may be editing another message by then.
  const close = () => setEdited((edited) => (edited === message ? undefined : edited));

  const save = async () => {
    try {
      await edit(message, text);
      close();
    } catch (error) {
      reportError(error);
      showToast('errors.edit_message');
    }
  };

  return (
    <>
      <MessageField
        ref={useFocusOnceOpen()}
        value={text}
        editable={!isBusy}
        placeholder={i18n.t('inputs.ask_anything_you_want')}
        onChangeText={setText}
      />
      <View style={styles.row}>
        <Button
          text={i18n.t('buttons.cancel')}
          variant="secondary"
          size="sm"
          fullWidth={false}
          onPress={() => run(close)}
        />
        <Button
          text={i18n.t('buttons.save_message')}
          size="sm"
          fullWidth={false}
          loading={isBusy}
          disabled={isBusy || text.trim() === ''}
          onPress={() => run(save)}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8, marginHorizontal: 12 },
});
