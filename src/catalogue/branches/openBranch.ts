import { open } from '@/base/routes/moves';
import { leaveFirst } from '../leaveFirst';

export const openBranch = (id: number, isLeaving?: boolean) => {
  leaveFirst(isLeaving);
  open('branch', { screen: 'details', params: { id } });
};
