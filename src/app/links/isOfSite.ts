import { SHOP_DOMAINS, SITE_URL } from '@/base/config';

const HOSTS = [SITE_URL, ...Object.values(SHOP_DOMAINS)].flatMap((site) =>
  site && URL.canParse(site) ? [new URL(site).host] : [],
);

/** Whether a page is one of our own site, in either country. */
export const isOfSite = (address: string) => {
  const { host } = new URL(address);
  return HOSTS.some((own) => host === own || host.endsWith(`.${own}`));
};
