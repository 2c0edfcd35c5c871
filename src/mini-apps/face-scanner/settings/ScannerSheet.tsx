import { colors } from '@/elements/theme';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet, type ToolSheetProps } from '@/mini-app-shared/ToolSheet';
import { ScannerPicture } from '../ScannerPicture';

type Props = Omit<ToolSheetProps, 'header'> & { title: string; picture: string };

export const ScannerSheet = ({ title, picture, ...sheet }: Props) => (
  <ToolSheet
    header={
      <SheetTitle text={title}>
        <ScannerPicture file={picture} />
      </SheetTitle>
    }
    closeVariant="light"
    style={{ backgroundColor: colors.faceSkinScannerBackground }}
    {...sheet}
  />
);
