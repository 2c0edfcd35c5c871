import { ToolPage } from '@/health/ToolPage';
import { Spreads } from './Spreads';

export const TarotScreen = () => (
  <ToolPage tool="spiritual_wellness" page="tarot" isShareable={false}>
    {(userId) => <Spreads userId={userId} />}
  </ToolPage>
);
