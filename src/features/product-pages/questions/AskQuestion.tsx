import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { haptics } from '@/elements/haptics';
import { Text } from '@/elements/Text';
import { useToast } from '@/elements/useToast';
import { useVisit } from '@/elements/visit/Place';
import { useSignIn } from '@/entries/useSignIn';
import { AskQuestionModal } from './AskQuestionModal';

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
  const page = useVisit();

  const press = () => {
    if (!person) return;
    haptics.buttonPress();
    if (!person.id) return sign();
    setOpen(true);
  };

  const close = () => {
    setOpen(false);
    onClose?.();
  };

  const thank = (isWaitedFor: boolean) => {
    page.goOn(() => {
      toast.hideAll();
      toast.show(i18n.t('texts.we_have_received_your_question'));
    });
    if (isWaitedFor) onAsked?.();
  };

  const text = i18n.t('texts.ask_question');
  return (
    <>
      {isLink ? <AskLink text={text} onPress={press} /> : <Button text={text} textSize="lg" onPress={press} />}
      <AskQuestionModal packageId={packageId} visible={isOpen} onAsked={thank} onClose={close} />
    </>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6 },
});
