import type { ProductCallToActionsSchema } from '@/api/packages/schemas';
import type { Package } from '../../world/catalogue/types';
import { text } from '../../world/LocalText';
import type { View } from '../view';

const LABELS = {
  qr: text('Pay by QR code', 'จ่ายด้วย QR', 'Bayar dengan QR'),
  agent: text('Ask for the cash price', 'สอบถามราคาเงินสด', 'Tanya harga tunai'),
  surgery: text('Talk to a nurse', 'ปรึกษาพยาบาล', 'Bicara dengan perawat'),
};

/** What the buttons of the product page do: buy, buy by QR code, or talk first. */
export const callToActions = (view: View, { buying, visualType }: Package): ProductCallToActionsSchema => {
  const addToCart = { add_to_cart: true, chat: null, label: null, action_type: 'add_to_cart' };
  if (buying === 'cart') return { primary: addToCart, secondary: { chat: null, label: null, action_type: null } };
  if (buying === 'qr') {
    return {
      primary: addToCart,
      secondary: { chat: null, label: view.text(LABELS.qr), action_type: 'qr_prompt_pay' },
    };
  }
  const isSurgery = visualType === 'QX care';
  const talk = {
    chat: isSurgery ? 'vuduza_chat' : 'tavoro_chat',
    label: view.text(isSurgery ? LABELS.surgery : LABELS.agent),
    action_type: 'tavoro_chat',
  };
  return { primary: buying === 'agent' ? { add_to_cart: false, ...talk } : addToCart, secondary: talk };
};
