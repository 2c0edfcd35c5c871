import { useState } from 'react';
import type { OrderItemAttributesBranchSchema } from '@/api/orders/appointmentSchemas';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { askAgents, type Matter } from './contactLinks';
import { OrderItemContactModal } from './OrderItemContactModal';

/** Of a branch or an appointment. */
type Place = Pick<OrderItemAttributesBranchSchema['attributes'], 'contact_methods' | 'opening_hours'>;

/** Reaches a provider where it says how, in a window that the page draws; else the shop's agents. */
export const useContact = () => {
  const { run } = useOneAtATime();
  const [place, setPlace] = useState<Place & { matter: Matter }>();
  return {
    contact: (matter: Matter, { contact_methods, opening_hours }: Place = {}) => {
      const { tavoro_line, partner_line, phones = [] } = contact_methods ?? {};
      if (tavoro_line || partner_line || phones.length > 0) setPlace({ matter, contact_methods, opening_hours });
      else run(() => askAgents(matter));
    },
    contactWindow: (
      <OrderItemContactModal
        {...(place ? { visible: true, ...place } : { visible: false })}
        onClose={() => setPlace(undefined)}
      />
    ),
  };
};
