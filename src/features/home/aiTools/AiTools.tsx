import { useEffect, useState } from 'react';
import { later } from '@/elements/later';
import { aiToolsWishes } from './openAiTools';

const AiToolsSheet = later(() => import('./AiToolsSheet').then((module) => module.AiToolsSheet));

/** Stands beside the tabs; the sheet itself is fetched when somebody first wants it. */
export const AiTools = () => {
  const [wishes, setWishes] = useState(0);
  useEffect(() => aiToolsWishes.add(() => setWishes((count) => count + 1)), []);
  return wishes > 0 && <AiToolsSheet wishes={wishes} />;
};
