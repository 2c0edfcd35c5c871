import { useEffect, useRef } from 'react';
import { capturePostHogScreen } from '@/base/analytics/capturePostHogScreen';
import { incrementListViewCount } from '@/base/analytics/createViewCounter';
import { addOneSignalTag } from '@/base/analytics/oneSignalTags';
import { addOneSignalTrigger } from '@/base/analytics/trackPage';
import type { Category } from './api/listingKeys';

/** Reports the visit to a category once, as soon as its name is known. */
export const useCategoryVisitTracker = ({ isTag }: Category, name = '', slug = '') => {
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current || !name || !slug) return;
    isReported.current = true;
    capturePostHogScreen('categories', { categories_name: name });
    addOneSignalTag({ key: 'last_category_visited', value: name });
    const kind = isTag ? 'tag' : 'category';
    addOneSignalTrigger('page', kind);
    addOneSignalTrigger(kind, slug);
    incrementListViewCount();
  }, [isTag, name, slug]);
};
