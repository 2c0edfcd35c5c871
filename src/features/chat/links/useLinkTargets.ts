import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { SHORT_URL_DOMAIN } from '@/base/config';
import type { ShopLinkTarget } from '@/base/routes/mapShopLinkToDeepLink';
import { reportError } from '@/platform/errorReports/reportError';
import { addressOf, linksIn } from './splitLinks';

const CACHE_MS = 600_000;

/** A link as it stands in the text, and the record of the shop that it leads to. */
export type LinkTarget = ShopLinkTarget & { link: string };

/** One list for all, so that paragraphs without links aren't drawn again. */
const NONE: LinkTarget[] = [];

/** Where a short link of the shop leads; the link itself when that can't be told. */
const followShortLink = async (address: string, signal: AbortSignal) => {
  if (!SHORT_URL_DOMAIN || !address.startsWith(`${SHORT_URL_DOMAIN}/`)) return address;
  try {
    return (await fetch(address, { method: 'HEAD', signal })).url || address;
  } catch (error) {
    // The phone is offline.
    reportError(error, { unless: 'TypeError' });
    return address;
  }
};

const fetchTargets = async (links: string[], signal: AbortSignal): Promise<LinkTarget[]> => {
  const addresses = await Promise.all(links.map((link) => followShortLink(addressOf(link), signal)));
  const body = addresses.map((url) => ({ url }));
  const records = await apiClient.post('/api/v3/mapping', body, { signal });
  // An address may come back in another form, without its query for instance: then the order tells.
  const inOrder = records.length === links.length ? records : [];
  return links.flatMap((link, index) => {
    const { id, type } = records.find(({ url }) => url === addresses[index]) ?? inOrder[index] ?? {};
    return id !== undefined && id !== 'not_found' && type ? [{ link, id, type }] : [];
  });
};

/** The marketplace tells once a message which of its links are pages of the app. Until then they are like any other. */
export const useLinkTargets = (text: string): LinkTarget[] => {
  const links = linksIn(text);
  const { data } = useQuery({
    queryKey: ['chat', 'messages', 'links', ...links],
    queryFn: ({ signal }) => fetchTargets(links, signal),
    enabled: links.length > 0,
    staleTime: CACHE_MS,
    gcTime: CACHE_MS,
  });
  return (links.length > 0 && data) || NONE;
};
