import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { SECTION_PICTURE } from '@/health/settings/SettingsSection';
import { ToolIllustration } from '@/health/ToolIllustration';

/** One of the scanner's pictures on the content host. By default it is as large as the picture of a settings section. */
export const ScannerPicture = ({ file, size = SECTION_PICTURE }: { file: string; size?: number }) => (
  <ToolIllustration source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`} size={size} />
);
