import { useI18n } from '@/base/texts/useI18n';
import { Button, type ButtonProps } from '@/elements/Button';

/** The button below a list that shows only its beginning. */
export const ViewAllButton = (props: Pick<ButtonProps, 'to' | 'onPress'>) => {
  const { i18n } = useI18n();
  return (
    <Button
      {...props}
      text={i18n.t('buttons.view_all')}
      variant="light"
      textSize="lg"
      fullWidth={false}
      style={{ alignSelf: 'center', marginTop: 16 }}
    />
  );
};
