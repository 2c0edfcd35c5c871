import { savePhoto } from '@/platform/capture/savePhoto';
import { reportError } from '@/platform/errorReports/reportError';
import { saveTempFile } from '@/platform/files/files';
import { withTempFile } from '@/platform/files/withTempFile';
import { shareFile } from '@/platform/share/share';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { FooterFeatureType } from '../api/types';
import type { GeneratedPicture } from './sourceOf';

const JPEG = 'image/jpeg';

/** Returns the picture in Base64 with the app's footer below it, or `undefined` if the service can't draw it. */
export const stampFooter = async (picture: GeneratedPicture, featureType: FooterFeatureType) => {
  const answer = await faceSkinScannerApiClient.addFooter({ ...picture, featureType }).catch(reportError);
  return answer?.success ? answer.imageBase64 : undefined;
};

type Picture = {
  /** The file's name, with its extension. */
  name: string;
  imageBase64: string;
};

/** Saves a picture in the phone's gallery. */
export const savePicture = async ({ name, imageBase64 }: Picture) => {
  await withTempFile(await saveTempFile(name, JPEG, imageBase64), (uri) => savePhoto(uri, name));
};

/** Resolves when the phone's share sheet has closed. */
export const sharePicture = async ({ name, imageBase64, message }: Picture & { message: string }) => {
  const uri = await saveTempFile(name, JPEG, imageBase64);
  await shareFile({ uri, name, mimeType: JPEG, message });
};
