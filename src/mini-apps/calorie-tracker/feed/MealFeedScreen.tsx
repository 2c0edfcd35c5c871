import { useRef } from 'react';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { TrackerPage } from '../TrackerPage';
import { FeedHeader } from './FeedHeader';
import { MealFeed } from './MealFeed';

export const MealFeedScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  return (
    <TrackerPage ref={page} header={<FeedHeader />}>
      {(userId) => <MealFeed userId={userId} onSheetClosed={() => page.current?.closeSheet()} />}
    </TrackerPage>
  );
};
