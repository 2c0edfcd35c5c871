import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import type { IconName } from '@/elements/iconNames';

type Props = { icon: IconName; label?: string; isBare?: boolean; onPress: () => void };

/** A button in a tool's header: an icon on a white circle, or with `isBare` a larger icon without one. */
export const ToolAction = ({ icon, label, isBare, onPress }: Props) => (
  <IconButton aria-label={label} onPress={onPress}>
    {isBare ? (
      <CircleIcon name={icon} variant="transparent" buttonSize={27} iconSize={24} iconVariant="primary" />
    ) : (
      <CircleIcon name={icon} variant="light" buttonSize={30} iconSize={18} />
    )}
  </IconButton>
);
