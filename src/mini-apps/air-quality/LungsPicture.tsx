import { TAVORO_CDN_URL } from '@/base/config';
import { Picture } from '@/elements/Picture';

/** The assistant with a pair of healthy lungs. */
export const LungsPicture = ({ size }: { size: number }) => (
  <Picture
    source={`${TAVORO_CDN_URL}/air-quality-tracker-mini-app/ruvo-comic-lungs.png`}
    fallback={null}
    contentFit="contain"
    style={{ width: size, height: size }}
  />
);
