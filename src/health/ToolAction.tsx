import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import type { IconName } from '@/elements/iconNames';

type Props = { icon: IconName; label?: string; isBare?: boolean; onPress: () => void };

/** What can be done with a tool's page, in its header: on a white circle, or as a larger icon without one. */
export const ToolAction = ({ icon, label, isBare, onPress }: Props) => (
  <IconButton aria-label={label} onPress={onPress}>
    {isBare ? (
      <CircleIcon name={icon} variant="transparent" buttonSize={27} iconSize={24} iconVariant="primary" />
    ) : (
      <CircleIcon name={icon} variant="light" buttonSize={30} iconSize={18} />
    )}
  </IconButton>
);
