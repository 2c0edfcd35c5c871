import { useEffect } from 'react';
import { FormProvider, useForm, useFormContext, useWatch } from 'react-hook-form';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useAskQuestion } from '@/api/packages/useAskQuestion';
import { getAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { askQuestionFormStyles as formStyles } from '@/elements/inputs/askQuestionFormStyles';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { Modal } from '@/elements/Modal';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useSignIn } from '@/entries/useSignIn';
import './texts';

const LONGEST = 550;
/** By then the sheet stands far enough for the keyboard to come. */
const FOCUS_AFTER = 100;

type Values = { text: string };

const QuestionField = ({ onPost }: { onPost: () => void }) => {
  const { i18n } = useI18n();
  const { control, setFocus } = useFormContext<Values>();
  const text = useWatch({ control, name: 'text' });
  useEffect(() => {
    const timer = setTimeout(() => setFocus('text'), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, [setFocus]);
  return (
    <>
      <FormTextField
        name="text"
        control={control}
        variant="secondary"
        compact
        multiline
        maxLength={LONGEST}
        placeholder={i18n.t('inputs.question_form_placeholder')}
        returnKeyType="done"
        blurOnSubmit
        onSubmitEditing={Keyboard.dismiss}
        containerStyle={formStyles.container}
        style={[formStyles.input, styles.ground]}
      />
      <View style={[formStyles.footer, styles.ground]}>
        <Text text={`${text.length}/${LONGEST}`} variant="secondary" weight="semibold" style={formStyles.counter} />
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

type Props = { packageId: number; visible: boolean; onAsked: () => void; onClose: () => void };

/** A question to the shop. What was typed is still there after a look at another page. */
export const AskQuestionModal = ({ packageId, visible, onAsked, onClose }: Props) => {
  const { i18n } = useI18n();
  const { sign } = useSignIn();
  const { mutateAsync: ask } = useAskQuestion();
  const form = useForm<Values>({ defaultValues: { text: '' } });

  const post = useSubmit(form, async ({ text }) => {
    Keyboard.dismiss();
    try {
      const { status } = await ask({ params: { id: packageId }, queries: { text } });
      if (status === 'ok') onAsked();
    } catch (error) {
      showServerError(form, error, 'askQuestion');
      // The session had ended: the question waits here until its writer is back.
      if (!getAuthSession().id) sign();
    }
  });

  return (
    <Modal visible={visible} title={i18n.t('texts.ask_question')} onRequestClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={formStyles.body}>
        <FormProvider {...form}>
          <QuestionField onPost={post} />
          <FormServerError />
        </FormProvider>
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({ ground: { backgroundColor: LightTheme.colors.fillPrimary } });
