import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { fetchProduct } from '@/api/packages/fetchProduct';
import { useI18n } from '@/base/texts/useI18n';
import { footerPropsOf } from '@/features/product-pages/cart/footerPropsOf';
import { ProductFooter } from '@/features/product-pages/cart/ProductFooter';
import { Sample } from '../Sample';

/** One package for each way to buy, and for different numbers of branches. */
const PACKAGES = {
  'one branch': 201002,
  'several branches': 200103,
  'with add-ons': 200104,
  'cart or chat': 200302,
  'chat or QR code': 200607,
  chat: 200508,
  surgery: 209209,
  'surgery, after a talk': 209201,
};

type Props = { id: number; name: string; isDark?: boolean };

const Bar = ({ id, name, isDark }: Props) => {
  const { lang } = useI18n();
  const { data } = useQuery({
    queryKey: ['kit', 'product', id, lang],
    queryFn: () => fetchProduct(id),
  });
  return (
    <Sample name={`${name}: ${data?.data.attributes.title ?? ''}`} style={styles.wide}>
      {data && (
        <ProductFooter
          {...footerPropsOf(data.data)}
          footerVariant={isDark ? 'dark' : undefined}
          onPressTalkToAdmin={() => {}}
          handlePressAddToCartCta={() => {}}
        />
      )}
    </Sample>
  );
};

/** The bar below a package's page, in every layout. All of them use the same cart. */
export const FooterSection = () => (
  <>
    {Object.entries(PACKAGES).map(([name, id]) => (
      <Bar key={name} id={id} name={name} />
    ))}
    <Bar name="in a gallery" id={PACKAGES['one branch']} isDark />
  </>
);

const styles = StyleSheet.create({ wide: { marginHorizontal: -16 } });
