import { useEffect, useEffectEvent, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import type { PeriodEntry } from '../api/endpoints';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { hasExpired } from './hasExpired';

/** The photo of a stored report. Its address expires: then a new one is requested when the report is opened. */
export const useReportPhoto = ({ userId = '', metadata }: PeriodEntry) => {
  const { imageUrl = '', imageName = '' } = metadata ?? {};
  const canRefresh = Boolean(imageName && userId);
  const isOutdated = () => canRefresh && hasExpired(imageUrl, new Date());
  const [refreshed, setRefreshed] = useState<string>();
  const [state, setState] = useState<'shown' | 'refreshing' | 'failed'>(() => (isOutdated() ? 'refreshing' : 'shown'));

  const refresh = async () => {
    setState('refreshing');
    const answer = await periodTrackerApiClient
      .post('/periodTrackerRefreshImageUrl/', { imageName, userId })
      .catch(reportError);
    const address = answer?.success === true ? answer.imageUrl : undefined;
    if (address) setRefreshed(address);
    setState(address ? 'shown' : 'failed');
  };

  const refreshOutdated = useEffectEvent(() => {
    if (isOutdated()) refresh();
  });
  useEffect(() => {
    refreshOutdated();
  }, []);

  return { address: refreshed ?? (imageUrl || undefined), state, refresh };
};
