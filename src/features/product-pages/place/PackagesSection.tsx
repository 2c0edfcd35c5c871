import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { openRoute } from '@/base/routes/navigation';
import type { PackagesModalParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { ProductCard } from '@/catalogue/products/ProductCard';
import { Heading } from '@/elements/Heading';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { ViewAllButton } from './ViewAllButton';

type Props = {
  data: ProductsDataSchema[];
  /** From this number of packages on, a button opens a list of all, with `scope` as its parameters. */
  viewAllFrom: number;
  scope: PackagesModalParams;
  listId: string;
  /** Shown above the first card. */
  bar?: ReactNode;
  ref?: Ref<View>;
};

/** The packages of a brand or a branch. The page around them has to scroll. */
export const PackagesSection = ({ data, viewAllFrom, scope, listId, bar, ref }: Props) => {
  const { i18n } = useI18n();
  return (
    <View>
      <Heading text={i18n.t('texts.packages')} style={{ marginHorizontal: 16, marginTop: 20, marginBottom: 4 }} />
      <View ref={ref} collapsable={false}>
        {bar}
        {data.length > 0 ? (
          <Listing name={listId}>
            {data.map((item) => (
              <OptionalPart key={item.id} resetKey={item}>
                <ProductCard item={item} />
              </OptionalPart>
            ))}
          </Listing>
        ) : (
          <NoContentPlaceholder />
        )}
      </View>
      {data.length >= viewAllFrom && (
        <ViewAllButton to="packages_modal" onPress={() => openRoute('packages_modal', scope)} />
      )}
    </View>
  );
};
