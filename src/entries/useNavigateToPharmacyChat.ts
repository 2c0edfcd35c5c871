import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { getAuthSession, useAuthSession } from '@/api/session/authSession';
import { openRoute } from '@/base/routes/navigation';
import { useVisit } from '@/elements/visit/VisitProvider';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';

/** The sign-in window is still closing when the screen behind it is in focus again. */
const AFTER_SIGN_IN_MS = 500;

/**
 * Leads to the partner pharmacy's chat: first the sign-in, then the disclaimer, each time. The screen has to render a
 * `PharmacyChatDisclaimerSheet` with the returned ref.
 */
export const useNavigateToPharmacyChat = () => {
  const disclaimerModalRef = useRef<BottomSheetRef>(null);
  const isSigningIn = useRef(false);
  const { data: session, isLoading } = useAuthSession();
  const visit = useVisit();

  const ask = () => disclaimerModalRef.current?.present();

  // Only the first return counts. A user who is still a guest has given up: a later sign-in is for something else.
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
