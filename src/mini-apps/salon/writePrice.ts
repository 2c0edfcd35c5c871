import { written } from '@/base/written';
import { formatNumber } from '@/catalogue/createNumberFormatter';

export const writePrice = written((amount) => `฿${formatNumber(amount)}`);
