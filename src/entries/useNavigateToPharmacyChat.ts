import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { open } from '@/base/routes/moves';
import type { PharmacyChatDisclaimerSheetRef } from './PharmacyChatDisclaimerSheet';

/** The sign-in modal is still closing when its host comes into focus again. */
const AFTER_SIGN_IN = 500;

/**
 * The way to the partner pharmacy: sign in, then the disclaimer. The screen places a `PharmacyChatDisclaimerSheet` with
 * the given ref in its tree.
 */
export const useNavigateToPharmacyChat = () => {
  const disclaimerModalRef = useRef<PharmacyChatDisclaimerSheetRef>(null);
  const isSigningIn = useRef(false);
  const { data: session, isLoading, isFetched } = useAuthSession();
  const isMember = !isLoading && isFetched && Boolean(session?.id);

  useFocusEffect(() => {
    if (!isMember || !isSigningIn.current) return;
    isSigningIn.current = false;
    setTimeout(() => disclaimerModalRef.current?.open(), AFTER_SIGN_IN);
  });

  const onPress = () => {
    if (isLoading) return;
    if (session?.id) {
      disclaimerModalRef.current?.open();
      return;
    }
    isSigningIn.current = true;
    open('sign_in_modal', { tab: 'sign_in', source: 'pharmacy_chat' });
  };

  return { onPress, disclaimerModalRef };
};
