import type { TextVariant } from '@/elements/colors/variantColor';

/** How a step on the way from payment to use is drawn. */
type StepLook = 'primary' | 'warning' | 'default';

type Look = {
  title?: 'buttons.reserve' | 'texts.reserved' | 'texts.redeemed';
  icon: 'init' | 'pending' | 'done';
  step: StepLook;
  payment: StepLook;
  text: TextVariant;
  action?: 'reserve' | 'view' | 'review';
};

const OTHER: Look = { icon: 'init', step: 'default', payment: 'primary', text: 'primary' };

const BOOKED: Look = { ...OTHER, icon: 'done', step: 'primary' };

const LOOKS: Record<string, Look> = {
  not_exists: { ...OTHER, title: 'buttons.reserve', step: 'warning', text: 'warning', action: 'reserve' },
  pending: { ...BOOKED, title: 'buttons.reserve', icon: 'pending', action: 'view' },
  confirmed: { ...BOOKED, title: 'texts.reserved', text: 'brand', action: 'view' },
  redeemed: { ...BOOKED, title: 'texts.redeemed', action: 'review' },
};

const OVER: Look = { title: 'buttons.reserve', icon: 'done', step: 'default', payment: 'default', text: 'secondary' };

export const reservationLookOf = (status: string | undefined, hasReservation: boolean): Look => {
  if (status === 'cancelled') return OVER;
  if (status === 'expired') return hasReservation ? OVER : { ...OVER, icon: 'init' };
  return LOOKS[status ?? ''] ?? OTHER;
};
