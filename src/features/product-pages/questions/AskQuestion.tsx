import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { haptics } from '@/elements/haptics';
import { later } from '@/elements/later';
import { Text } from '@/elements/Text';
import { useToast } from '@/elements/useToast';
import { useSignIn } from '@/entries/useSignIn';

const AskQuestionModal = later(() => import('./AskQuestionModal').then((module) => module.AskQuestionModal));

/** Among other texts of a package's page. */
const AskLink = ({ text, onPress }: { text: string; onPress: () => void }) => {
  const { textBrandVariant, iconVariant } = useProductThemeVariant();
  return (
    <Pressable role="button" hitSlop={10} style={styles.link} onPress={onPress}>
      <Text text={text} variant={textBrandVariant} />
      <CircleIcon name="arrowStrokeRight" variant="secondary" buttonSize={16} iconSize={8} iconVariant={iconVariant} />
    </Pressable>
  );
};

type Props = {
  packageId: number;
  isLink?: boolean;
  /** The shop has the question that was waited for. */
  onAsked?: () => void;
  onClose?: () => void;
};

/** Lets members ask about a package. Guests sign in first, and then press again. */
export const AskQuestion = ({ packageId, isLink = false, onAsked, onClose }: Props) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const { data: person } = useAuthSession();
  const { sign } = useSignIn();
  const [isOpen, setOpen] = useState(false);
  /** Each has a form of its own. */
  const [openings, setOpenings] = useState(0);
  const isWaiting = useRef(false);

  const press = () => {
    if (!person) return;
    haptics.buttonPress();
    if (!person.id) return sign();
    isWaiting.current = true;
    setOpenings(openings + 1);
    setOpen(true);
  };

  const close = () => {
    isWaiting.current = false;
    setOpen(false);
    onClose?.();
  };

  const thank = () => {
    // Whoever has closed the sheet in the meantime is busy with something else.
    if (isWaiting.current) {
      close();
      onAsked?.();
    }
    toast.hideAll();
    toast.show(i18n.t('texts.we_have_received_your_question'));
  };

  const text = i18n.t('texts.ask_question');
  return (
    <>
      {isLink ? <AskLink text={text} onPress={press} /> : <Button text={text} textSize="lg" onPress={press} />}
      {openings > 0 && (
        <AskQuestionModal key={openings} packageId={packageId} visible={isOpen} onAsked={thank} onClose={close} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6 },
});
