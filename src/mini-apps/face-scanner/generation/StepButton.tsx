/*
 * Presets `Button` for the steps of a tool. A loading button is also disabled, so a second press
 * can't repeat the step; both props are taken out before the final spread, which therefore can't
 * undo this.
 */
import { Button, type ButtonProps } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';

type Props = Pick<ButtonProps, 'variant' | 'loading' | 'disabled' | 'onPress'> & {
  text: string;
  icon?: IconName;
  iconSize?: number;
};

/** The button that leads to the next step. */
export const StepButton = ({ icon, iconSize = 20, loading, disabled, ...props }: Props) => (
  <Button
    before={icon && <Icon name={icon} size={iconSize} variant={props.variant ? 'primary' : 'light'} />}
    size="lg"
    textSize="lg"
    textWeight="semibold"
    loading={loading}
    disabled={loading || disabled}
    {...props}
  />
);
