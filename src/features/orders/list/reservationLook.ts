import type { TextVariant } from '@/elements/variantColor';

/** How far an item is on its way from payment to use. */
type StepLook = 'primary' | 'warning' | 'default';

type Look = {
  title?: 'buttons.reserve' | 'texts.reserved' | 'texts.redeemed';
  icon: 'init' | 'pending' | 'done';
  step: StepLook;
  payment: StepLook;
  text: TextVariant;
  action?: 'reserve' | 'view' | 'review';
};

const LOOKS: Record<string, Look> = {
  not_exists: {
    title: 'buttons.reserve',
    icon: 'init',
    step: 'warning',
    payment: 'primary',
    text: 'warning',
    action: 'reserve',
  },
  pending: {
    title: 'buttons.reserve',
    icon: 'pending',
    step: 'primary',
    payment: 'primary',
    text: 'primary',
    action: 'view',
  },
  confirmed: {
    title: 'texts.reserved',
    icon: 'done',
    step: 'primary',
    payment: 'primary',
    text: 'brand',
    action: 'view',
  },
  redeemed: {
    title: 'texts.redeemed',
    icon: 'done',
    step: 'primary',
    payment: 'primary',
    text: 'primary',
    action: 'review',
  },
};

const OVER: Look = { title: 'buttons.reserve', icon: 'done', step: 'default', payment: 'default', text: 'secondary' };

const UNKNOWN: Look = { icon: 'init', step: 'default', payment: 'primary', text: 'primary' };

export const reservationLookOf = (status: string | undefined, hasReservation: boolean): Look => {
  if (status === 'cancelled') return OVER;
  if (status === 'expired') return hasReservation ? OVER : { ...OVER, icon: 'init' };
  return LOOKS[status ?? ''] ?? UNKNOWN;
};
