import { useState } from 'react';
import { View } from 'react-native';
import { DEVICE_HEIGHT, SITE_URL } from '@/base/config';
import { openExternalLink } from '@/contact/openExternalLink';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { WebPage } from '@/elements/WebPage';
import { isForOtherApp } from './isForOtherApp';

/** Makes the page as high as its content, even if the site sizes it by its window. */
const FULL_HEIGHT = 'html, body { height: auto !important; min-height: 0 !important; }';

/**
 * Reports the page's height to the app, which makes the web view as high as the page. Elements sized by their window would then
 * grow again and again: each one keeps the height that it had before, beginning with the innermost.
 */
const REPORT_HEIGHT = `{
  const heights = new Map();
  let frame = innerHeight;
  const reportHeight = () => {
    const isNewFrame = innerHeight !== frame;
    frame = innerHeight;
    for (const part of [...document.querySelectorAll('body *')].reverse()) {
      const height = heights.get(part) ?? part.offsetHeight;
      if (isNewFrame && part.offsetHeight !== height)
        part.style.cssText += ';box-sizing:border-box!important;height:auto!important;min-height:' + height + 'px!important';
      heights.set(part, part.offsetHeight);
    }
    ReactNativeWebView.postMessage(String(document.body.getBoundingClientRect().bottom + scrollY));
  };
  addEventListener('resize', reportHeight);
  new ResizeObserver(reportHeight).observe(document.body);
}`;

const handleNavigation = (address: string) => {
  if (!isForOtherApp(address)) return true;
  openExternalLink(address);
  return false;
};

/** The shop's web page about surgery in its full height. It scrolls together with the packages below. */
export const SurgeryWebPage = ({ title }: { title: string }) => {
  const [height, setHeight] = useState(DEVICE_HEIGHT - HEADER_NAVIGATION_MIN_HEIGHT);
  return (
    <View style={{ height }}>
      <WebPage
        isPart
        url={`${SITE_URL}/surgeries?in_app=true`}
        title={title}
        injectedStyle={FULL_HEIGHT}
        injectedScript={REPORT_HEIGHT}
        onMessage={(text) => {
          const reportedHeight = Math.ceil(Number(text));
          if (reportedHeight > 0) setHeight(reportedHeight);
        }}
        onNavigate={handleNavigation}
      />
    </View>
  );
};
