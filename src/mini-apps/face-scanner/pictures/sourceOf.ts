import { ExpectedError } from '@/platform/errorReports/reportError';

/** A generated picture as the service returns it: its content, its address, or neither. */
export type GeneratedPicture = { imageBase64?: string; imageUrl?: string };

/** The source for a `Picture`. Throws if there is none, as the generation has failed then. */
export const sourceOf = ({ imageBase64, imageUrl }: GeneratedPicture) => {
  const source = imageBase64 ? `data:image/jpeg;base64,${imageBase64}` : imageUrl;
  if (!source) throw new ExpectedError('The answer has no picture');
  return source;
};
