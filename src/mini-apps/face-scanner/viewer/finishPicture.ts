import { ExpectedError } from '@/platform/errorReports/reportError';
import { downloadBase64 } from '@/platform/files/files';
import { type PictureKind, scannerFeatures } from '../features/scannerFeatures';
import { prepareFace } from '../generation/prepareFace';
import { stampFooter } from '../pictures/pictureFiles';

/** The content of a picture that is only on the phone. Others are sent to the service by their address. */
const contentOf = async (address: string) => {
  if (address.startsWith('http')) return undefined;
  if (!address.startsWith('data:')) return prepareFace(address);
  const [, content] = /^data:image\/[^;]+;base64,(.+)$/s.exec(address) ?? [];
  if (!content) throw new ExpectedError('The picture is not written in Base64');
  return content;
};

/** Returns the picture for saving and sharing: with the footer of its kind, if the service can draw it. */
export const finishPicture = async (address: string, kind: PictureKind) => {
  const imageBase64 = await contentOf(address);
  const given = imageBase64 ? { imageBase64 } : { imageUrl: address };
  const { footerType, skipFooter } = scannerFeatures[kind];
  const stamped = skipFooter ? undefined : await stampFooter(given, footerType);
  return stamped ?? imageBase64 ?? downloadBase64(address);
};
