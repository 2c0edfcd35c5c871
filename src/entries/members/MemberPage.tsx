import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VisitProvider } from '@/elements/visit/VisitProvider';
import { SignInOffer } from './SignInOffer';
import { usePageOwner } from './usePageOwner';

type Props = {
  /** The id of the current user: `undefined` while it isn't known, empty if the user has to sign in first. */
  userId: string | undefined;
  children: ReactNode | ((owner: string) => ReactNode);
};

/**
 * A page that holds the state of one user. When a member's session expires, the page is hidden behind the offer to sign in. It
 * comes back with its state if the same member signs in, and starts anew for anybody else.
 */
export const MemberPage = ({ userId, children }: Props) => {
  const { owner, isWaiting } = usePageOwner(userId);
  return (
    <>
      {owner && (
        <View key={owner} style={isWaiting ? styles.waiting : styles.page}>
          <VisitProvider isAway={isWaiting}>
            {typeof children === 'function' ? children(owner) : children}
          </VisitProvider>
        </View>
      )}
      {(isWaiting || userId === '') && <SignInOffer />}
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, waiting: { display: 'none' } });
