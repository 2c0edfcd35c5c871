import { getDocumentAsync } from 'expo-document-picker';
import type { LocalFile } from './types';

/** One PDF of the phone's own; nothing when the person chose none. */
export const pickPdf = async (): Promise<LocalFile | undefined> => {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', copyToCacheDirectory: true });
  const [file] = assets ?? [];
  return (
    file && {
      uri: file.uri,
      name: file.name || `document_${Date.now()}.pdf`,
      mimeType: file.mimeType ?? 'application/pdf',
      size: file.size,
    }
  );
};
