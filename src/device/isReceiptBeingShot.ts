import { onForgotten } from '@/api/session/forgetUser';
import { fastRecord } from '@/platform/storage/fastRecord';

/** The phone may end the app while its camera is open. */
export const isShooting = fastRecord('is_receipt_being_shot', false);
onForgotten(isShooting.remove);
