import type { ComponentType } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { MemberPage } from './MemberPage';

/**
 * Makes a page for members only: `export const OrderListScreen = withSignInGuard(OrderList)`. The page is never rendered for a
 * guest, and its state belongs to one user.
 */
export const withSignInGuard =
  <Props extends object>(Page: ComponentType<Props>) =>
  (props: Props) => {
    const { data: session } = useAuthSession();
    return (
      <MemberPage userId={session?.id}>
        <Page {...props} />
      </MemberPage>
    );
  };
