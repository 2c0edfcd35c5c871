import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useToast } from '@/elements/useToast';
import { useVisit } from '@/elements/visit/Place';
import type { ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation } from '../conversation/Conversation';
import { useEdited } from './Edited';

/** Under a message that is being changed. What could not be saved stays in the field. */
export const EditButtons = ({ message, text }: { message: ChatMessage; text: string }) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const { edit } = useConversation();
  const [, setEdited] = useEdited();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();

  const save = async () => {
    try {
      await edit(message, text);
      setEdited(undefined);
    } catch (error) {
      reportError(error);
      visit.goOn(() => toast.show(i18n.t('errors.edit_message'), { type: 'danger' }));
    }
  };

  return (
    <View style={styles.row}>
      <Button
        text={i18n.t('buttons.cancel')}
        variant="secondary"
        size="sm"
        fullWidth={false}
        onPress={() => run(() => setEdited(undefined))}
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
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8, marginHorizontal: 12 },
});
