import { ExpectedError } from '@/platform/errorReports/reportError';

/** As the scanner hands out what it made: the picture itself, its address, or neither. */
export type GeneratedPicture = { imageBase64?: string; imageUrl?: string };

/** The source to draw it from. Without a picture the generation has failed. */
export const sourceOf = ({ imageBase64, imageUrl }: GeneratedPicture) => {
  const source = imageBase64 ? `data:image/jpeg;base64,${imageBase64}` : imageUrl;
  if (!source) throw new ExpectedError('The answer has no picture');
  return source;
};
