import { i18n } from '@/base/texts/i18n';
import { accepted } from '@/health/accepted';
import { readList } from '@/health/readList';
import { faceSkinScannerApiClient as client } from '../api/faceSkinScannerApiClient';
import { scannerFeatures } from '../features/scannerFeatures';
import { type HistoryEntry, holds, sectionsOf } from './entries';

/** What the scanner keeps of a person, by kind. */
export const readHistory = (userId: string) =>
  readList(
    () => accepted(client.getHistory({ userId })),
    ({ data }) => data && sectionsOf(data),
  );

/** Deletes one result. It succeeds if that is already gone. */
export const deleteEntry = (userId: string, entry: HistoryEntry) =>
  client.deleteItem(
    { userId, itemId: entry.item.id, itemType: entry.type },
    {
      about: i18n.t(scannerFeatures[entry.type].historyTitle),
      findDone: async () => (holds(await readHistory(userId), entry) ? undefined : { success: true }),
    },
  );

export const deleteHistory = (userId: string) =>
  accepted(
    client.deleteAllHistory(
      { userId },
      {
        about: i18n.t('tool_settings.delete_all'),
        findDone: async () => ((await readHistory(userId)).length > 0 ? undefined : { success: true }),
      },
    ),
  );
