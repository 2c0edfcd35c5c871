import type { ComponentType } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { MemberPage } from './MemberPage';

/**
 * Makes a page one for members: `export const OrderListScreen = membersOnly(OrderList)`. The page itself never meets a
 * guest, and what it keeps in its own state is of one person.
 */
export const withSignInGuard =
  <Props extends object>(Page: ComponentType<Props>) =>
  (props: Props) => {
    const { data: session } = useAuthSession();
    return (
      <MemberPage person={session?.id}>
        <Page {...props} />
      </MemberPage>
    );
  };
