import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectedPackageAddonIds } from '@/api/cart/schemas';
import { useProductOptions } from '@/api/packages/addToCartQueries';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useVisitState } from '@/elements/visit/useVisitState';
import { formatNumber } from '../createNumberFormatter';
import { sheetStyles } from '../sheetStyles';
import { useFooterInset } from '../useFooterInset';
import { ProductOptionCard } from './ProductOptionCard';
import { ProductOptionsInfoModal } from './ProductOptionsInfoModal';
import { calculateTotalPrice, findMissing, type Selection, startSelection, toggleOption } from './selection';

type Props = {
  packageId: number;
  /** The add-ons that the cart already has. */
  initialSelections?: SelectedPackageAddonIds;
  /** Skips the cache: add-ons have been withdrawn since the list was loaded. */
  isFresh?: boolean;
  isBusy: boolean;
  onSubmit: (selection: Selection) => void;
};

/** Chooses a package's add-ons, with a confirm button below. Fills a sheet. */
export const AddonsForm = ({ packageId, initialSelections, isFresh, isBusy, onSubmit }: Props) => {
  const { i18n } = useI18n();
  const bottomPadding = useBottomPadding();
  const footerInset = useFooterInset();
  const list = useRef<ScrollView>(null);
  const tops = useRef<Record<string, number>>({});
  const [changes, setChanges] = useVisitState<Selection>(`add-ons ${packageId}`, {});
  const [isTried, setTried] = useVisitState(`tried ${packageId}`, false);
  const [described, setDescribed] = useVisitState<number>('described');
  const { data, isLoading, isFetching, isError, refetch } = useProductOptions(packageId, isFresh);
  if (isError && !data) return <NotLoaded onRetry={refetch} />;

  const { cash_discounted_price, package_price, addon_required = false } = data?.meta ?? {};
  const groups = (data?.data ?? []).filter(({ attributes }) => attributes.options);
  const selection = { ...startSelection(groups, initialSelections), ...changes };
  const missing = findMissing(groups, selection, addon_required);
  // Without the package's own price the total is unknown.
  const base = cash_discounted_price || package_price;
  const total = base === undefined ? 0 : calculateTotalPrice(base, groups, selection);
  const price = total > 0 && i18n.t('buttons.package_with_options_calculated_price', { price: formatNumber(total) });
  const confirm = i18n.t('buttons.confirm_and_select_branch');

  const submit = () => {
    haptics.buttonPress();
    const [first] = missing;
    if (first) {
      setTried(true);
      list.current?.scrollTo({ y: Math.max(0, (tops.current[first.id] ?? 0) - 20), animated: true });
    } else if (groups.length > 0) {
      onSubmit(selection);
    }
  };

  const form = () => {
    if (isFresh ? isFetching : isLoading) return <VerticalFlatListLoader variant="transparent" />;
    if (groups.length === 0) return <NoContentPlaceholder useChatWithAdmin style={bottomPadding} />;
    return (
      <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={[styles.cards, footerInset]}>
        {groups.map((group) => (
          <View
            key={group.id}
            onLayout={({ nativeEvent }) => {
              tops.current[group.id] = nativeEvent.layout.y;
            }}
          >
            <ProductOptionCard
              group={group}
              chosen={selection[group.id] ?? []}
              isMissing={isTried && missing.includes(group)}
              onToggle={(option) => setChanges({ ...changes, ...toggleOption(selection, group, option) })}
              onInfo={setDescribed}
            />
          </View>
        ))}
      </ScrollView>
    );
  };

  return (
    <>
      <View style={[sheetStyles.list, sheetStyles.gray]}>
        {form()}
        {isBusy && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
      </View>
      <View style={[sheetStyles.footer, footerInset]}>
        <Button
          text={price ? `${price} · ${confirm}` : confirm}
          size="lg"
          textSize="sm"
          textWeight="semibold"
          textNumberOfLines={2}
          textStyle={styles.confirm}
          disabled={isBusy}
          loading={isBusy}
          onPress={submit}
        />
      </View>
      <ProductOptionsInfoModal packageId={packageId} optionId={described} onClose={() => setDescribed(undefined)} />
    </>
  );
};

const styles = StyleSheet.create({
  cards: { gap: 12, paddingTop: 16 },
  confirm: { textAlign: 'center' },
  cover: { backgroundColor: colors.glassLight },
});
