import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { Picture } from '@/elements/Picture';
import { SECTION_PICTURE } from '@/health/settings/SettingsSection';

/** Stands before a title: a file of the scanner's pictures. */
export const ScannerPicture = ({ file }: { file: string }) => (
  <Picture
    source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`}
    fallback={null}
    contentFit="contain"
    style={{ width: SECTION_PICTURE, height: SECTION_PICTURE }}
  />
);
