import { i18n } from '@/base/texts/i18n';
import { fetchList } from '@/mini-app-shared/fetchList';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { faceSkinScannerApiClient as client } from '../api/faceSkinScannerApiClient';
import { scannerFeatures } from '../features/scannerFeatures';
import { type HistoryEntry, hasEntry, sectionsOf } from './entries';

/** Fetches the user's history, grouped by kind. */
export const fetchHistory = (userId: string) =>
  fetchList(
    () => requireSuccess(client.getHistory({ userId })),
    ({ data }) => data && sectionsOf(data),
  );

/** Deletes one result. If the answer is lost, the history tells whether that worked. */
export const deleteEntry = (userId: string, entry: HistoryEntry) =>
  client.deleteItem(
    { userId, itemId: entry.item.id, itemType: entry.type },
    {
      about: i18n.t(scannerFeatures[entry.type].historyTitle),
      findResult: async () => (hasEntry(await fetchHistory(userId), entry) ? undefined : { success: true }),
    },
  );

export const deleteHistory = (userId: string) =>
  requireSuccess(
    client.deleteAllHistory(
      { userId },
      {
        about: i18n.t('tool_settings.delete_all'),
        findResult: async () => ((await fetchHistory(userId)).length > 0 ? undefined : { success: true }),
      },
    ),
  );
