import { getDocumentAsync } from 'expo-document-picker';
import { copyToTempFile } from './files';
import type { LocalFile } from './types';

/** Lets the user choose a PDF. Returns undefined if they cancel. */
export const pickPdf = async (): Promise<LocalFile | undefined> => {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', copyToCacheDirectory: false });
  const [file] = assets ?? [];
  if (!file) return undefined;
  // `copyToCacheDirectory` would copy on the UI thread, and block it even while a cloud file is downloaded.
  return {
    uri: await copyToTempFile(file.uri, 'document.pdf'),
    name: file.name || `document_${Date.now()}.pdf`,
    mimeType: file.mimeType ?? 'application/pdf',
    size: file.size,
  };
};
