import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductOptionGroupSchema, ProductOptionSchema } from '@/api/packages/addonSchemas';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Price } from '../Price';
import { useFormatCardLabel } from '../useFormatCardLabel';
import { ChoiceMark } from './ChoiceMark';
import { getOptionPrice } from './selection';

type RowProps = {
  option: ProductOptionSchema;
  isSingle: boolean;
  isChecked: boolean;
  isLast: boolean;
  onPress: () => void;
  onInfo?: (option: number) => void;
};

const OptionRow = ({ option, isSingle, isChecked, isLast, onPress, onInfo }: RowProps) => {
  const { i18n } = useI18n();
  const formatLabel = useFormatCardLabel();
  const { name, description_exists } = option.attributes;
  const price = getOptionPrice(option);
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <Pressable
        role={isSingle ? 'radio' : 'checkbox'}
        aria-checked={isChecked}
        aria-label={formatLabel([name], { price })}
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
      <View aria-hidden style={styles.name}>
        <Text text={name} numberOfLines={3} />
      </View>
      {description_exists && (
        <Pressable
          role="button"
          aria-label={`${i18n.t('texts.about_option')} ${name}`}
          style={styles.info}
          onPress={() => onInfo?.(Number(option.id))}
        >
          <HitSlop />
          <Icon name="info" size={16} variant="weak" />
        </Pressable>
      )}
      {price > 0 && (
        <View aria-hidden style={styles.price}>
          <Text text="+" variant="brand" weight="bold" />
          <Price price={price} textVariant="brand" />
        </View>
      )}
      <View style={styles.mark}>
        <ChoiceMark isRound={isSingle} isChecked={isChecked} />
      </View>
    </View>
  );
};

type Props = {
  group: ProductOptionGroupSchema;
  chosen: number[];
  /** The user tried to confirm without choosing anything here. */
  isMissing: boolean;
  onToggle: (option: number) => void;
  onInfo?: (option: number) => void;
};

export const ProductOptionCard = ({ group, chosen, isMissing, onToggle, onInfo }: Props) => {
  const { i18n } = useI18n();
  const { title, required, selection_type, options = [] } = group.attributes;
  const atLeastOne = i18n.t('texts.select_at_least', { number: 1 });
  const hint = isMissing ? atLeastOne : i18n.t('texts.optional');

  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Heading text={title} size="lg" weight="bold" />
        {required ? (
          <Text
            text={`${i18n.t('texts.required')} · ${atLeastOne}`}
            size="xs"
            weight="semibold"
            variant={isMissing ? 'error' : 'brand'}
          />
        ) : (
          <Text text={hint} size="xs" variant={isMissing ? 'error' : 'secondary'} />
        )}
      </View>
      {options.map((option, index) => (
        <OptionRow
          key={option.id}
          option={option}
          isSingle={selection_type === 'single'}
          isChecked={chosen.includes(Number(option.id))}
          isLast={index === options.length - 1}
          onPress={() => onToggle(Number(option.id))}
          onInfo={onInfo}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginHorizontal: 12,
    padding: 16,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(8, 2),
  },
  title: { gap: 2 },
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { paddingBottom: 16, borderBottomWidth: 1, borderColor: colors.borderDefault },
  // The `Pressable` lies behind the whole row: only the info button takes touches of its own.
  name: { flex: 1, pointerEvents: 'none' },
  info: { paddingHorizontal: 8 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 3, pointerEvents: 'none' },
  mark: { pointerEvents: 'none' },
});
