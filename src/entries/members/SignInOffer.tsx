import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { WelcomePicture } from '@/elements/pictures/WelcomePicture';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { useIsInFront, useVisit } from '@/elements/visit/VisitProvider';
import { useSignIn } from '../useSignIn';

/** Lets the user see the page for a moment before the sign-in covers it. */
const ASK_AFTER_MS = 350;

/**
 * Shown to guests instead of a page for members. It opens the sign-in by itself, once, if the page is in front. Users who decline
 * find a way back and a button here, or go on as guests (`onGiveUp`).
 */
export const SignInOffer = ({ onGiveUp }: { onGiveUp?: () => void }) => {
  const { i18n } = useI18n();
  const { sign } = useSignIn();
  const visit = useVisit();
  const isInFront = useIsInFront();
  const isTab = useNavigation().getState()?.type === 'tab';

  const hasAsked = useRef(false);
  const ask = () => {
    hasAsked.current = true;
    sign();
  };
  const askByItself = useEffectEvent(() => {
    if (visit.isInFront()) ask();
  });
  useEffect(() => {
    const timer = setTimeout(() => askByItself(), ASK_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const comeBack = useEffectEvent(() => {
    if (hasAsked.current) onGiveUp?.();
  });
  useEffect(() => {
    if (isInFront) comeBack();
  }, [isInFront]);

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      {!isTab && <HeaderNavigation onPressBack={goBack} />}
      <View style={styles.offer}>
        <WelcomePicture />
        <Heading text={i18n.t('texts.sign_in_to_go_on')} size="lg" weight="medium" textAlign="center" />
        <Button text={i18n.t('buttons.sign_in')} size="lg" fullWidth={false} style={styles.button} onPress={ask} />
      </View>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  offer: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  button: { minWidth: 162 },
});
