import { Pressable, StyleSheet, View } from 'react-native';
import type { OfflineOrderItemResponse } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { BranchImageCard } from '@/catalogue/branches/BranchImageCard';
import { hasPosition, openMap } from '@/catalogue/branches/openMap';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';

const SIDE = moderateScale(70, 1);

type Branch = NonNullable<OfflineOrderItemResponse['data']['attributes']['location']>['attributes'];

/** The branch where a bill was paid. */
export const BillBranch = ({ branch }: { branch: Branch }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.card}>
      <BranchImageCard image={branch.location_photo} width={SIDE} height={SIDE} />
      <View style={styles.column}>
        <Text text={branch.name} weight="medium" />
        {branch.address && hasPosition(branch) && (
          <Pressable role="link" style={styles.link} onPress={() => openMap(branch)}>
            <HitSlop />
            <Text text={i18n.t('buttons.view_branch')} size="xs" variant="brand" />
            <Icon name="arrowStrokeRight" size={11} variant="brand" />
          </Pressable>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 14, ...whiteCard },
  column: { flex: 1, justifyContent: 'space-between', gap: 8 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
});
