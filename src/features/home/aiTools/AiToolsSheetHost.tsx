import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AiToolsSheet } from './AiToolsSheet';
import { aiToolsRequests } from './openAiTools';

/** Stands beside the tabs; the sheet is drawn when somebody first wants it. */
export const AiToolsSheetHost = () => {
  const [requests, setWishes] = useState(0);
  const tab = getFocusedRouteNameFromRoute(useRoute());
  useEffect(() => aiToolsRequests.add(() => setWishes((count) => count + 1)), []);
  return requests > 0 && <AiToolsSheet requests={requests} tab={tab} />;
};
