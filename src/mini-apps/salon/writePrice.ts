import { formatNumber } from '@/catalogue/createNumberFormatter';

export const writePrice = (amount: number) => `฿${formatNumber(amount)}`;
