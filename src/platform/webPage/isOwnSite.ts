import { buildConfig } from '../buildConfig/buildConfig';

const { SITE_URL, SHOP_DOMAIN_TH, SHOP_DOMAIN_ID } = buildConfig;

const HOSTS = [SITE_URL, SHOP_DOMAIN_TH, SHOP_DOMAIN_ID].flatMap((site) =>
  site && URL.canParse(site) ? [new URL(site).host] : [],
);

/** Whether a page is one of our own site, in either country. */
export const isOwnSite = (address: string) => {
  const { host } = new URL(address);
  return HOSTS.some((own) => host === own || host.endsWith(`.${own}`));
};
