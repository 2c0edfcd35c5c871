/** Opens a conversation with the message written already. */
export const whatsAppLink = (phone: string, message: string) =>
  `https://api.whatsapp.com/send/?phone=${phone}&text=${encodeURIComponent(message)}`;
