import type { ReactNode } from 'react';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { ModalHeader } from '@/elements/windows/ModalHeader';

type Props = {
  /** As reports know it. */
  name: string;
  title: string;
  /** Whose list it is, for whoever looks at a picture of it. */
  ids: { brand_id?: number; package_id?: number };
  children: ReactNode;
};

/** All that there is of something of which a page shows only the beginning. It lies over that page. */
export const ListPage = ({ name, title, ids, children }: Props) => {
  useScreenEvent(name);
  useOneSignalPageValueTrigger(name);
  return (
    <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
      <ModalHeader title={title} onPressClose={goBack} />
      {children}
      <PostHogScreenShot properties={{ screen_name: name, screen_type: name, ...ids }} />
    </SafeAreaViewFixed>
  );
};
