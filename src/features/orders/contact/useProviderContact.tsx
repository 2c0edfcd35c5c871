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
  const [place, setPlace] = useState<ContactDetails & { matter: ContactSubject }>();
  return {
    contact: (matter: ContactSubject, { contact_methods, opening_hours }: ContactDetails = {}) => {
      const { tavoro_line, partner_line, phones = [] } = contact_methods ?? {};
      if (tavoro_line || partner_line || phones.length > 0) setPlace({ matter, contact_methods, opening_hours });
      else run(() => openAgentChat(matter));
    },
    contactWindow: (
      <OrderItemContactModal
        {...(place ? { visible: true, ...place } : { visible: false })}
        onClose={() => setPlace(undefined)}
      />
    ),
  };
};
