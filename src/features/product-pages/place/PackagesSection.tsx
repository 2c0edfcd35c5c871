import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { open } from '@/base/routes/moves';
import type { PackagesModalParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { ProductCard } from '@/catalogue/products/ProductCard';
import { Dispensable } from '@/elements/Dispensable';
import { Heading } from '@/elements/Heading';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { ViewAllButton } from './ViewAllButton';

type Props = {
  data: ProductsDataSchema[];
  /** So many and more have a list of their own, which these parameters open. */
  enough: number;
  scope: PackagesModalParams;
  listId: string;
  /** Stands over the first card. */
  bar?: ReactNode;
  ref?: Ref<View>;
};

/** A brand's or a branch's packages, in a page that scrolls by itself. */
export const PackagesSection = ({ data, enough, scope, listId, bar, ref }: Props) => {
  const { i18n } = useI18n();
  return (
    <View>
      <Heading text={i18n.t('texts.packages')} style={{ marginHorizontal: 16, marginTop: 20, marginBottom: 4 }} />
      <View ref={ref} collapsable={false}>
        {bar}
        {data.length > 0 ? (
          <Listing name={listId}>
            {data.map((item) => (
              <Dispensable key={item.id} about={item}>
                <ProductCard item={item} />
              </Dispensable>
            ))}
          </Listing>
        ) : (
          <NoContentPlaceholder />
        )}
      </View>
      {data.length >= enough && <ViewAllButton to="packages_modal" onPress={() => open('packages_modal', scope)} />}
    </View>
  );
};
