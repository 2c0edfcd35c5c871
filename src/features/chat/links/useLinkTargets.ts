import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { SHORT_URL_DOMAIN } from '@/base/config';
import type { ShopLinkTarget } from '@/base/routes/mapShopLinkToDeepLink';
import { reportError } from '@/platform/errorReports/reportError';
import { addressOf, linksIn } from './splitLinks';

const CACHE_MS = 600_000;

/** A link as written in the text, and the record of the shop that it leads to. */
export type LinkTarget = ShopLinkTarget & { link: string };

/** Always the same empty list, so that paragraphs without links aren't rendered again. */
const NONE: LinkTarget[] = [];

/** Resolves a short link of the shop. Returns the link itself if that fails. */
const followShortLink = async (address: string, signal: AbortSignal) => {
  if (!SHORT_URL_DOMAIN || !address.startsWith(`${SHORT_URL_DOMAIN}/`)) return address;
  try {
    return (await fetch(address, { method: 'HEAD', signal })).url || address;
  } catch (error) {
    // `fetch` throws a TypeError while the phone is offline.
    reportError(error, { unless: 'TypeError' });
    return address;
  }
};

const fetchTargets = async (links: string[], signal: AbortSignal): Promise<LinkTarget[]> => {
  const addresses = await Promise.all(links.map((link) => followShortLink(addressOf(link), signal)));
  const body = addresses.map((url) => ({ url }));
  const records = await apiClient.post('/api/v3/mapping', body, { signal });
  // The service may return a URL in another form, without its query for instance: then its position identifies the link.
  const inOrder = records.length === links.length ? records : [];
  return links.flatMap((link, index) => {
    const { id, type } = records.find(({ url }) => url === addresses[index]) ?? inOrder[index] ?? {};
    return id !== undefined && id !== 'not_found' && type ? [{ link, id, type }] : [];
  });
};

/** Asks the marketplace which of a message's links are pages of the app. The list is empty until it answers. */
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
