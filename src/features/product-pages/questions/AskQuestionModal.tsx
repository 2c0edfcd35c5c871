import { useAskQuestion } from '@/api/packages/useAskQuestion';
import { getAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { PostModal } from '@/elements/inputs/PostModal';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { useSignIn } from '@/entries/useSignIn';

type Props = {
  packageId: number;
  visible: boolean;
  onAsked: () => void;
  onClose: () => void;
};

const Question = ({ packageId, visible, onAsked, onClose }: Props) => {
  const { i18n } = useI18n();
  const { sign } = useSignIn();
  const visit = useVisit();
  const { mutateAsync: ask } = useAskQuestion();

  const post = async (text: string) => {
    try {
      return await ask({ params: { id: packageId }, queries: { text } });
    } catch (error) {
      // The session has expired. The window stays open with the question, while the user signs in again.
      if (!getAuthSession().id) visit.runWhenInFront(sign);
      throw error;
    }
  };

  return (
    <PostModal
      visible={visible}
      title={i18n.t('texts.ask_question')}
      placeholder={i18n.t('inputs.question_form_placeholder')}
      onPost={post}
      onPosted={onAsked}
      onClose={onClose}
    />
  );
};

export const AskQuestionModal = withWindowVisit(Question);
