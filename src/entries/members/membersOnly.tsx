import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { PageAway } from '@/elements/PageAway';
import { useLastShown } from '@/elements/useLastShown';
import { SignInOffer } from './SignInOffer';

/**
 * The page of one member. When their session ends it waits out of sight, with what was typed; it comes back if they sign
 * in again, and starts afresh for anybody else.
 */
const MembersPage = ({ children }: { children: ReactNode }) => {
  const { data: person } = useAuthSession();
  const member = person?.isAuthorized ? person.id : undefined;
  const owner = useLastShown(member);
  return (
    <>
      {owner && (
        <View key={owner} style={member ? styles.page : styles.away}>
          <PageAway value={!member}>{children}</PageAway>
        </View>
      )}
      {person && !member && <SignInOffer />}
    </>
  );
};

/**
 * Makes a page one for members: `export const OrderListScreen = membersOnly(OrderList)`. The page itself never meets a
 * guest, and what it keeps in its own state is of one person.
 */
export const membersOnly =
  <Props extends object>(Page: ComponentType<Props>) =>
  (props: Props) => (
    <MembersPage>
      <Page {...props} />
    </MembersPage>
  );

const styles = StyleSheet.create({ page: { flex: 1 }, away: { display: 'none' } });
