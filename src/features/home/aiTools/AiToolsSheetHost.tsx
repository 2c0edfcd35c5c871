import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AiToolsSheet } from './AiToolsSheet';
import { aiToolsRequests } from './openAiTools';

/** Placed beside the tabs. The sheet isn't rendered before it is first opened. */
export const AiToolsSheetHost = () => {
  const [requests, setRequests] = useState(0);
  const tab = getFocusedRouteNameFromRoute(useRoute());
  useEffect(() => aiToolsRequests.add(() => setRequests((count) => count + 1)), []);
  return requests > 0 && <AiToolsSheet requests={requests} tab={tab} />;
};
