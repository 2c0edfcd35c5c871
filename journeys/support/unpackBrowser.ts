import { launchChromium } from './chromium';

// The npm package unpacks the browser at its first start. Parallel journeys would find half of it, and wait for ever.
launchChromium().then((browser) => browser.close());
