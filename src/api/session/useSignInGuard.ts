import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { open, returnTo } from '@/base/routes/moves';
import { getAuthSession, useAuthSession } from './authSession';

let isHeld = false;

/** A sign-out on purpose ends on the home tab by itself; until it is there, no guard asks to sign in again. */
export const holdSignInGuard = async (leave: () => Promise<void>) => {
  isHeld = true;
  try {
    await leave();
  } finally {
    isHeld = false;
  }
};

/** For screens that make no sense without an account: sends guests home, to sign in there. */
export const useSignInGuard = () => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { data, isFetched } = useAuthSession();
  const isGuest = isFetched && !data?.isAuthorized;

  useEffect(() => {
    if (!isGuest || !isFocused) return;
    const timer = setTimeout(() => {
      if (isHeld || getAuthSession().isAuthorized || !navigation.isFocused()) return;
      returnTo('tabs', { screen: 'tab_home' });
      open('sign_in_modal', { tab: 'sign_in' });
    });
    return () => clearTimeout(timer);
  }, [isGuest, isFocused, navigation]);
};
