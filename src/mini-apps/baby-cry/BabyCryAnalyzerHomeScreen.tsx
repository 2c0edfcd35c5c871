import { useEffect, useRef } from 'react';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { CryAnalyzer } from './CryAnalyzer';
import { trackBabyCryAnalyzer } from './trackBabyCryAnalyzer';

export const BabyCryAnalyzerHomeScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  useEffect(() => trackBabyCryAnalyzer.homescreenView(), []);
  return (
    <ToolPage ref={page} tool="baby_cry_analyzer">
      {(userId) => <CryAnalyzer userId={userId} closeShareSheet={() => page.current?.closeSheet()} />}
    </ToolPage>
  );
};
