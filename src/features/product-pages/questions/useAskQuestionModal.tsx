import { useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { useToast } from '@/elements/toast/useToast';
import { useSignIn } from '@/entries/useSignIn';
import { AskQuestionModal } from './AskQuestionModal';

/**
 * Lets members ask about a package. Guests have to sign in first, and then press again. `onAsked` is called when the question has
 * been sent. Render `modal` outside of `WhenLoaded`, which is emptied when a session expires: the question would be lost.
 */
export const useAskQuestionModal = (onAsked?: () => void) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const { data: session } = useAuthSession();
  const { sign } = useSignIn();
  const [packageId, setPackageId] = useState<number>();

  const ask = (id: number) => {
    if (!session) return;
    haptics.buttonPress();
    if (!session.id) return sign();
    setPackageId(id);
  };

  const thank = () => {
    toast.hideAll();
    toast.show(i18n.t('texts.we_have_received_your_question'));
    onAsked?.();
  };

  const windowProps = packageId === undefined ? { visible: false as const } : { visible: true, packageId };
  return { ask, modal: <AskQuestionModal {...windowProps} onAsked={thank} onClose={() => setPackageId(undefined)} /> };
};
