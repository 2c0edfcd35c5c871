import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { getAuthSession, useAuthSession } from '@/api/session/authSession';
import { openRoute } from '@/base/routes/navigation';
import { useVisit } from '@/elements/visit/VisitProvider';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';

/** The sign-in modal is still closing when its host comes into focus again. */
const AFTER_SIGN_IN_MS = 500;

/**
 * The way to the partner pharmacy: sign in, then the disclaimer, each time. The screen places a
 * `PharmacyChatDisclaimerSheet` with the given ref in its tree.
 */
export const useNavigateToPharmacyChat = () => {
  const disclaimerModalRef = useRef<BottomSheetRef>(null);
  const isSigningIn = useRef(false);
  const { data: session, isLoading } = useAuthSession();
  const visit = useVisit();

  const ask = () => disclaimerModalRef.current?.present();

  // Asked once, when the person comes back. Who is a guest still has given up, whatever they sign in for later.
  useFocusEffect(() => {
    if (!isSigningIn.current) return;
    isSigningIn.current = false;
    if (getAuthSession().id) setTimeout(() => visit.runWhenInFront(ask), AFTER_SIGN_IN_MS);
  });

  const onPress = () => {
    if (isLoading) return;
    if (session?.id) return ask();
    isSigningIn.current = true;
    openRoute('sign_in_modal', { tab: 'sign_in', source: 'pharmacy_chat' });
  };

  return { onPress, disclaimerModalRef };
};
