import { numberFormatter } from '@/base/numberFormatter';
import { formatNumber } from '@/catalogue/createNumberFormatter';

export const formatPrice = numberFormatter((amount) => `฿${formatNumber(amount)}`);
