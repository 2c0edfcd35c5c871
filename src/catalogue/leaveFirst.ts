import { canGoBack, goBack } from '@/base/routes/moves';

/** Leaves a list that was opened only to choose from, before its choice opens. */
export const leaveFirst = (isLeaving: boolean | undefined) => {
  if (isLeaving && canGoBack()) goBack();
};
