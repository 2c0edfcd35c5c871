import { keyPart } from '../keyPart';

export const offlinePaymentKey = (id: number | undefined) => ['offline_payment', keyPart('id', id)];
