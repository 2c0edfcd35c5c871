import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { SECTION_PICTURE_SIZE } from '@/mini-app-shared/settings/SettingsSection';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';

/** One of the scanner's pictures on the content host. By default it is as large as the picture of a settings section. */
export const ScannerPicture = ({ file, size = SECTION_PICTURE_SIZE }: { file: string; size?: number }) => (
  <ToolIllustration source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`} size={size} />
);
