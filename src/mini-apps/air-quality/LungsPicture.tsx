import { TAVORO_CDN_URL } from '@/base/config';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';

/** The assistant with a pair of healthy lungs. */
export const LungsPicture = ({ size }: { size: number }) => (
  <ToolIllustration source={`${TAVORO_CDN_URL}/air-quality-tracker-mini-app/ruvo-comic-lungs.png`} size={size} />
);
