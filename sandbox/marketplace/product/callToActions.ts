/*
 * Chooses the two buttons of a product page from the way a package is bought.
 */
import type { ProductCallToActionsSchema } from '@/api/packages/schemas';
import type { WithNulls } from '../../http/WithNulls';
import type { Package } from '../../world/catalogue/types';
import { text } from '../../world/LocalText';
import type { View } from '../view';

const LABELS = {
  qr: text('Pay by QR code', 'จ่ายด้วย QR', 'Bayar dengan QR'),
  agent: text('Ask for the cash price', 'สอบถามราคาเงินสด', 'Tanya harga tunai'),
  surgery: text('Talk to a nurse', 'ปรึกษาพยาบาล', 'Bicara dengan perawat'),
};

/** What the buttons of the product page do: buy, buy by QR code, or talk first. */
export const callToActions = (view: View, { buying, visualType }: Package): WithNulls<ProductCallToActionsSchema> => {
  const isSurgery = visualType === 'QX care';
  // The label is null here, unlike in the other two actions, which bring their own text.
  const addToCart = { add_to_cart: true, chat: null, label: null, action_type: 'add_to_cart' };
  const payByQr = { chat: null, label: view.text(LABELS.qr), action_type: 'qr_prompt_pay' };
  const talk = {
    chat: isSurgery ? 'vuduza_chat' : 'tavoro_chat',
    label: view.text(isSurgery ? LABELS.surgery : LABELS.agent),
    action_type: 'tavoro_chat',
  };
  // Needs an entry for each value of buying. Values that start with "agent" put the talk button
  // first: "agent_or_qr" gives talk, then QR, and plain "agent" gives talk twice. "cart_or_agent"
  // starts with "cart", so it gives the cart, then talk.
  const second = {
    cart: { chat: null, label: null, action_type: null },
    qr: payByQr,
    cart_or_agent: talk,
    agent: talk,
    agent_or_qr: payByQr,
  };
  return {
    primary: buying.startsWith('agent') ? { add_to_cart: false, ...talk } : addToCart,
    secondary: second[buying],
  };
};
