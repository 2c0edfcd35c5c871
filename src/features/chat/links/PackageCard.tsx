import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useProduct } from '@/api/packages/useProduct';
import { readAuthSession } from '@/api/session/authSession';
import { country } from '@/base/country';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { addPackage } from '@/catalogue/cart/addPackage';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { useSignIn } from '@/entries/useSignIn';
import { reportError } from '@/platform/errorReports/reportError';
import { openMessageLink } from './openMessageLink';
import { PackageCardPrice } from './PackageCardPrice';

type Props = { id: number; link: string };

/** A package that a message links to, with a button for the cart. Draws nothing until the package has loaded. */
export const PackageCard = ({ id, link }: Props) => {
  const { i18n } = useI18n();
  const { data: product } = useProduct(id, { isFromHere: false });
  const { run: runOpening } = useOneAtATime();
  const { run, isBusy } = useOneAtATime();
  const { sign } = useSignIn();
  const toast = useToast();
  const visit = useVisit();
  const [hasFailed, setFailed] = useState(false);
  if (!product) return null;

  const { title, category, price, media } = product.data.attributes;
  const image = media?.package?.[0]?.image ?? media?.brand?.[0]?.image;

  const openPage = () => {
    if (country.hasShop) openRoute('product', { screen: 'details', params: { id } });
    else return openMessageLink(link);
  };

  const add = async () => {
    if (!(await readAuthSession()).isAuthorized) {
      setFailed(false);
      return sign();
    }
    try {
      await addPackage({ packageId: id });
    } catch (error) {
      haptics.error();
      reportError(error);
      return setFailed(true);
    }
    setFailed(false);
    visit.runWhenInFront(() => toast.show('', { type: 'add_to_cart' }));
  };

  return (
    <Animated.View entering={FadeIn.duration(250)} style={styles.card}>
      <Pressable role="link" aria-label={title} style={styles.top} onPress={() => runOpening(openPage)}>
        <View style={styles.words}>
          <Text text={category || i18n.t('texts.link_preview_type')} size="xs" variant="secondary" numberOfLines={1} />
          <Text text={title} weight="semibold" numberOfLines={3} />
        </View>
        {image && <Picture source={image} style={styles.picture} />}
      </Pressable>
      <View style={styles.bottom}>
        <View style={styles.price}>
          <PackageCardPrice {...price} />
        </View>
        {country.hasShop && (
          <Button
            text={i18n.t('buttons.add_to_cart_preview_card')}
            aria-label={`${i18n.t('buttons.add_to_cart_preview_card')}: ${title}`}
            before={<Icon name="addCart" size={16} variant="light" />}
            size="sm"
            textSize="xs"
            fullWidth={false}
            loading={isBusy}
            disabled={isBusy}
            onPress={() => run(add)}
          />
        )}
      </View>
      {hasFailed && (
        // While the user tries again it keeps its place: otherwise the button would move away from under the finger.
        <View style={[styles.failure, isBusy && styles.hidden]}>
          <Icon name="attention" size={14} variant="error" />
          <Text text={i18n.t('errors.add_to_cart_failed')} size="xs" variant="error" />
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 14,
    ...whiteCard,
    borderWidth: 1,
    borderColor: colors.borderDefault,
  },
  top: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 2 },
  picture: { width: 78, height: 78, borderRadius: 8 },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  price: { flexShrink: 1 },
  failure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  hidden: { opacity: 0 },
});
