import { useState } from 'react';
import type { OrderItemAttributesBranchSchema } from '@/api/orders/appointmentSchemas';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { type ContactSubject, openAgentChat } from './contactLinks';
import { OrderItemContactModal } from './OrderItemContactModal';

/** Of a branch or an appointment. */
type ContactDetails = Pick<OrderItemAttributesBranchSchema['attributes'], 'contact_methods' | 'opening_hours'>;

/** Reaches a provider where it says how, in a window that the page draws; else the shop's agents. */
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
