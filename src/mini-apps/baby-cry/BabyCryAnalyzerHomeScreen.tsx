import { useEffect } from 'react';
import { ToolPage } from '@/health/ToolPage';
import { CryAnalyzer } from './CryAnalyzer';
import { trackBabyCryAnalyzer } from './trackBabyCryAnalyzer';

export const BabyCryAnalyzerHomeScreen = () => {
  useEffect(() => trackBabyCryAnalyzer.homescreenView(), []);
  return <ToolPage tool="baby_cry_analyzer">{(userId) => <CryAnalyzer userId={userId} />}</ToolPage>;
};
