import { CalorieTrackerPage } from '../CalorieTrackerPage';
import { FeedHeader } from './FeedHeader';
import { MealFeed } from './MealFeed';

export const MealFeedScreen = () => (
  <CalorieTrackerPage header={<FeedHeader />}>{(userId) => <MealFeed userId={userId} />}</CalorieTrackerPage>
);
