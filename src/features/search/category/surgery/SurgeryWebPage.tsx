import { useState } from 'react';
import { View } from 'react-native';
import { DEVICE_HEIGHT, SITE_URL } from '@/base/config';
import { openExternalLink } from '@/contact/openExternalLink';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { WebPage } from '@/elements/WebPage';
import { isForOtherApp } from './isForOtherApp';

/** As high as what stands in it, whatever the site says about its window. */
const WHOLE = 'html, body { height: auto !important; min-height: 0 !important; }';

/**
 * The frame follows the page's height, so no part of the page may follow the frame's: each keeps the height that it had
 * before, from the innermost on.
 */
const TELL_HEIGHT = `{
  const heights = new Map();
  let frame = innerHeight;
  const tell = () => {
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
  addEventListener('resize', tell);
  new ResizeObserver(tell).observe(document.body);
}`;

const handleNavigation = (address: string) => {
  if (!isForOtherApp(address)) return true;
  openExternalLink(address);
  return false;
};

/** What the shop's site says about surgery, whole, above the packages. */
export const SurgeryWebPage = ({ title }: { title: string }) => {
  const [height, setHeight] = useState(DEVICE_HEIGHT - HEADER_NAVIGATION_MIN_HEIGHT);
  return (
    <View style={{ height }}>
      <WebPage
        isPart
        url={`${SITE_URL}/surgeries?in_app=true`}
        title={title}
        injectedStyle={WHOLE}
        injectedScript={TELL_HEIGHT}
        onMessage={(text) => {
          const told = Math.ceil(Number(text));
          if (told > 0) setHeight(told);
        }}
        onNavigate={handleNavigation}
      />
    </View>
  );
};
