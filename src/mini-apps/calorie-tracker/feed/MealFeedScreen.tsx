import { TrackerPage } from '../TrackerPage';
import { FeedHeader } from './FeedHeader';
import { MealFeed } from './MealFeed';

export const MealFeedScreen = () => (
  <TrackerPage header={<FeedHeader />}>{(userId) => <MealFeed userId={userId} />}</TrackerPage>
);
