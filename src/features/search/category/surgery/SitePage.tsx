import { useState } from 'react';
import { View } from 'react-native';
import { DEVICE_HEIGHT, SITE_URL } from '@/base/config';
import { openOutside } from '@/contact/openOutside';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { WebPage } from '@/elements/WebPage';
import { isForOtherApp } from './siteLink';

/**
 * The frame follows the page's height, so the page must not follow the frame's: what is as high as its window, in whatever
 * way, keeps the height that it had in the last one.
 */
const TELL_HEIGHT = `{
  const heights = new Map();
  let frame = innerHeight;
  const note = () => document.querySelectorAll('body, body *').forEach((each) => heights.set(each, each.offsetHeight));
  const hold = () => {
    for (const [each, height] of [...heights].reverse()) {
      if (each.offsetHeight <= height) continue;
      each.style.cssText += ';box-sizing:border-box!important;height:auto!important;min-height:' + height + 'px!important';
    }
  };
  const tell = () => {
    if (innerHeight === frame) note();
    else hold();
    frame = innerHeight;
    ReactNativeWebView.postMessage(String(document.body.getBoundingClientRect().bottom + scrollY));
  };
  addEventListener('resize', tell);
  new ResizeObserver(tell).observe(document.body);
  tell();
}`;

const mayNavigate = (address: string) => {
  if (!isForOtherApp(address)) return true;
  openOutside(address);
  return false;
};

/** What the shop's site says about surgery, whole, above the packages. */
export const SitePage = ({ title }: { title: string }) => {
  const [height, setHeight] = useState(DEVICE_HEIGHT - HEADER_NAVIGATION_MIN_HEIGHT);
  return (
    <View style={{ height }}>
      <WebPage
        isPart
        url={`${SITE_URL}/surgeries?in_app=true`}
        title={title}
        injectedScript={TELL_HEIGHT}
        onMessage={(text) => {
          const told = Math.ceil(Number(text));
          if (told > 0) setHeight(told);
        }}
        onNavigate={mayNavigate}
      />
    </View>
  );
};
