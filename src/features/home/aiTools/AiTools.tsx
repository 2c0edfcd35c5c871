import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AiToolsSheet } from './AiToolsSheet';
import { aiToolsWishes } from './openAiTools';

/** Stands beside the tabs; the sheet is drawn when somebody first wants it. */
export const AiTools = () => {
  const [wishes, setWishes] = useState(0);
  const tab = getFocusedRouteNameFromRoute(useRoute());
  useEffect(() => aiToolsWishes.add(() => setWishes((count) => count + 1)), []);
  return wishes > 0 && <AiToolsSheet wishes={wishes} tab={tab} />;
};
