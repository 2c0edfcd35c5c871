import { ExpectedError } from '@/platform/errorReports/reportError';
import { downloadBase64 } from '@/platform/files/files';
import { FEATURE_TYPE_MAP, NO_FOOTER_FEATURES, type PictureKind } from '../features/featureMaps';
import { prepareFace } from '../generation/faces';
import { stampFooter } from '../pictures/pictureFiles';

/** The picture itself, where the phone has it already: its own photos have addresses that nobody else can read. */
const contentOf = async (address: string) => {
  if (address.startsWith('http')) return undefined;
  if (!address.startsWith('data:')) return prepareFace(address);
  const [, content] = /^data:image\/[^;]+;base64,(.+)$/s.exec(address) ?? [];
  if (!content) throw new ExpectedError('The picture is not written in Base64');
  return content;
};

/** As it is saved and shared: with the footer of its kind, or without one when that can't be had. */
export const finishedPicture = async (address: string, kind: PictureKind | undefined) => {
  const imageBase64 = await contentOf(address);
  const given = imageBase64 ? { imageBase64 } : { imageUrl: address };
  const hasFooter = kind && !NO_FOOTER_FEATURES.includes(kind);
  const stamped = hasFooter ? await stampFooter(given, FEATURE_TYPE_MAP[kind]) : undefined;
  return stamped ?? imageBase64 ?? downloadBase64(address);
};
