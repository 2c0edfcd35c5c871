import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Loader } from '@/elements/Loader';
import { roundBottom } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { withCount } from '../withCount';

type Props = {
  /** How many results the current selection would give. */
  totalCount?: number;
  isCounting: boolean;
  onPressReset: () => void;
  onPressConfirm: () => void;
};

export const ProductsFiltersActions = ({ totalCount, isCounting, onPressReset, onPressConfirm }: Props) => {
  const { i18n } = useI18n();
  const confirm = i18n.t('buttons.confirm');
  const look = {
    size: 'lg',
    textSize: 'xl',
    compactHorizontal: true,
    disabled: isCounting,
    style: styles.button,
  } as const;
  return (
    <View style={styles.row}>
      <Button {...look} variant="secondary" text={i18n.t('buttons.reset')} onPress={onPressReset} />
      <Button
        {...look}
        text={withCount(confirm, totalCount)}
        aria-label={isCounting ? confirm : undefined}
        aria-busy={isCounting}
        onPress={onPressConfirm}
      >
        {isCounting ? <Loader color={colors.textLight} /> : undefined}
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    ...roundBottom(16),
    backgroundColor: colors.fillLight,
    boxShadow: '0px -2px 8px rgba(39, 40, 41, 0.06)',
  },
  button: { flex: 1 },
});
