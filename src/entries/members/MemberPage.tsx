import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VisitProvider } from '@/elements/visit/VisitProvider';
import { SignInOffer } from './SignInOffer';
import { usePageOwner } from './usePageOwner';

type Props = {
  /** Who is there now: nothing until that is known, empty for somebody who has to sign in first. */
  person: string | undefined;
  children: ReactNode | ((owner: string) => ReactNode);
};

/**
 * A page with the state of one person. When a member's session ends it waits out of sight, under the offer to sign in; it
 * comes back, with what was typed, if they do, and starts afresh for anybody else.
 */
export const MemberPage = ({ person, children }: Props) => {
  const { owner, isWaiting } = usePageOwner(person);
  return (
    <>
      {owner && (
        <View key={owner} style={isWaiting ? styles.waiting : styles.page}>
          <VisitProvider isAway={isWaiting}>
            {typeof children === 'function' ? children(owner) : children}
          </VisitProvider>
        </View>
      )}
      {(isWaiting || person === '') && <SignInOffer />}
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, waiting: { display: 'none' } });
