import { canGoBack, goBack, open } from '@/app/routes/moves';

/** Leaves a list that was opened only to choose from, before its choice opens. */
export const leaveFirst = (isLeaving: boolean | undefined) => {
  if (isLeaving && canGoBack()) goBack();
};

export const openBranch = (id: number, isLeaving?: boolean) => {
  leaveFirst(isLeaving);
  open('branch', { screen: 'details', params: { id } });
};
