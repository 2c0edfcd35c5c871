/*
 * Wraps a salon page in a safe area with an optional header, and reports the page for analytics.
 * `name` goes to the screen event, the OneSignal trigger and the screenshot, so changing it
 * affects all three. Only the top inset is applied here; pages keep their own content clear of the
 * bottom edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';

type Props = {
  /** The page's name in analytics events. */
  name: string;
  /**
   * Spread last into the screenshot's properties, so a key such as `screen_type` given here
   * replaces the default.
   */
  about?: Record<string, string>;
  /**
   * Also picks the back button: `bare` beside a title, `small_circled` without one.
   */
  title?: string;
  /** Without a header the user can only leave with the phone's Back button. */
  hasHeader?: boolean;
  onPressBack?: () => void;
  children: ReactNode;
};

export const SalonPage = ({ name, about, title, hasHeader = true, onPressBack = goBack, children }: Props) => {
  useScreenEvent(name);
  useOneSignalPageValueTrigger(name);
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      {hasHeader && (
        <HeaderNavigation text={title} backVariant={title ? 'bare' : 'small_circled'} onPressBack={onPressBack} />
      )}
      {children}
      <PostHogScreenShot properties={{ screen_name: name, screen_type: 'salon', ...about }} />
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.fillPrimary } });
