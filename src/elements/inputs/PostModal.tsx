import { FormProvider, useFormContext, useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '../ScrollView';
import { Text } from '../Text';
import { colors } from '../theme';
import { useBlockClosing, useVisit } from '../visit/VisitProvider';
import { Modal } from '../windows/Modal';
import { askQuestionFormStyles as formStyles } from './askQuestionFormStyles';
import { FormServerError } from './FormServerError';
import { FormTextField } from './FormTextField';
import { SubmitButton } from './SubmitButton';
import { showServerError } from './showServerError';
import { useSubmit } from './useSubmit';
import { useVisitForm } from './useVisitForm';

const MAX_LENGTH = 550;

type Values = { text: string };

const PostField = ({ placeholder, onPost }: { placeholder: string; onPost: () => void }) => {
  const { i18n } = useI18n();
  const { control } = useFormContext<Values>();
  const text = useWatch({ control, name: 'text' });
  return (
    <>
      <FormTextField
        name="text"
        control={control}
        variant="secondary"
        compact
        multiline
        autoFocus
        maxLength={MAX_LENGTH}
        placeholder={placeholder}
        returnKeyType="done"
        blurOnSubmit
        onSubmitEditing={Keyboard.dismiss}
        containerStyle={formStyles.container}
        style={[formStyles.input, styles.background]}
      />
      <View style={[formStyles.footer, styles.background]}>
        <Text text={`${text.length}/${MAX_LENGTH}`} variant="secondary" weight="semibold" style={formStyles.counter} />
        <SubmitButton
          text={i18n.t('buttons.post')}
          size="base"
          textSize="lg"
          fullWidth={false}
          disabled={text === ''}
          style={formStyles.button}
          onPress={onPost}
        />
      </View>
    </>
  );
};

type Props = {
  visible: boolean;
  title: string;
  placeholder: string;
  /** Sends the text. With any status but "ok" the window stays open and keeps the text. */
  onPost: (text: string) => Promise<{ status: string }>;
  /** Called on the page below, once the text is sent and the window closed: thank the user there. */
  onPosted: () => void;
  onClose: () => void;
};

/** A window to write a few words to the shop. The draft is kept while another page covers the window. */
export const PostModal = ({ visible, title, placeholder, onPost, onPosted, onClose }: Props) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const form = useVisitForm<Values>({ defaultValues: { text: '' } });
  useBlockClosing(form.formState.isSubmitting);
  const post = useSubmit(form, async ({ text }) => {
    Keyboard.dismiss();
    try {
      const { status } = await onPost(text);
      if (status !== 'ok') return form.setError('root.server', { message: i18n.t('texts.something_went_wrong') });
      visit.close(onPosted);
    } catch (error) {
      showServerError(form, error);
    }
  });

  return (
    <Modal visible={visible} title={title} onRequestClose={onClose}>
      <ScrollView contentContainerStyle={formStyles.body}>
        <FormProvider {...form}>
          <PostField placeholder={placeholder} onPost={post} />
          <FormServerError />
        </FormProvider>
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({ background: { backgroundColor: colors.fillPrimary } });
