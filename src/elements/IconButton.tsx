import { Button, type ButtonProps } from './Button';

/** An icon to press, without a box around it. */
export const IconButton = (props: ButtonProps) => (
  <Button variant="transparent" fullWidth={false} rounded={false} compactHorizontal compactVertical {...props} />
);
