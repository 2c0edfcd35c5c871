import { getDocumentAsync } from 'expo-document-picker';
import { copyToTempFile } from './files';
import type { LocalFile } from './types';

/** One PDF of the phone's own; nothing when the person chose none. */
export const pickPdf = async (): Promise<LocalFile | undefined> => {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', copyToCacheDirectory: false });
  const [file] = assets ?? [];
  if (!file) return undefined;
  // The picker would copy it on the thread that draws, a cloud's whole download included.
  return {
    uri: await copyToTempFile(file.uri, 'document.pdf'),
    name: file.name || `document_${Date.now()}.pdf`,
    mimeType: file.mimeType ?? 'application/pdf',
    size: file.size,
  };
};
