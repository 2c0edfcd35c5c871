import type { ComponentType } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { OwnPage } from './OwnPage';

/**
 * Makes a page one for members: `export const OrderListScreen = membersOnly(OrderList)`. The page itself never meets a
 * guest, and what it keeps in its own state is of one person.
 */
export const membersOnly =
  <Props extends object>(Page: ComponentType<Props>) =>
  (props: Props) => {
    const { data: session } = useAuthSession();
    return (
      <OwnPage person={session?.id}>
        <Page {...props} />
      </OwnPage>
    );
  };
