import type { ReactNode } from 'react';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { ModalHeader } from '@/elements/windows/ModalHeader';

type Props = {
  /** The page's name in analytics. */
  name: string;
  title: string;
  /** The brand or package of the list. Reported when the user takes a screenshot. */
  ids: { brand_id?: number; package_id?: number };
  children: ReactNode;
};

/** A full list, opened over the page that shows only its beginning. */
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
