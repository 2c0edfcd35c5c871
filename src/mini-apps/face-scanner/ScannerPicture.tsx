import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { SECTION_PICTURE } from '@/health/settings/SettingsSection';
import { ToolIllustration } from '@/health/ToolIllustration';

/** A file of the scanner's pictures; as large as before a title, if nothing else is said. */
export const ScannerPicture = ({ file, size = SECTION_PICTURE }: { file: string; size?: number }) => (
  <ToolIllustration source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`} size={size} />
);
