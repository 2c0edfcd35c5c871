import { launchChromium } from './chromium';

// The browser's first start unpacks it. Journeys that begin side by side would find half of it, and wait for ever.
launchChromium().then((browser) => browser.close());
