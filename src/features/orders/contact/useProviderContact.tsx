import { useState } from 'react';
import type { OrderItemAttributesBranchSchema } from '@/api/orders/appointmentSchemas';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { type ContactSubject, openAgentChat } from './contactLinks';
import { OrderItemContactModal } from './OrderItemContactModal';

/** The contact details of a branch or an appointment. */
type ContactDetails = Pick<OrderItemAttributesBranchSchema['attributes'], 'contact_methods' | 'opening_hours'>;

/**
 * Opens a window with a provider's contact details, or a chat with the shop's agents if there are none. The page must
 * render `contactWindow`.
 */
export const useProviderContact = () => {
  const { run } = useOneAtATime();
  const [shown, setShown] = useState<ContactDetails & { subject: ContactSubject }>();
  return {
    contact: (subject: ContactSubject, { contact_methods, opening_hours }: ContactDetails = {}) => {
      const { tavoro_line, partner_line, phones = [] } = contact_methods ?? {};
      if (tavoro_line || partner_line || phones.length > 0) setShown({ subject, contact_methods, opening_hours });
      else run(() => openAgentChat(subject));
    },
    contactWindow: (
      <OrderItemContactModal
        {...(shown ? { visible: true, ...shown } : { visible: false })}
        onClose={() => setShown(undefined)}
      />
    ),
  };
};
