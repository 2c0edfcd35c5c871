import { returnTo } from '@/base/routes/navigation';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';

type Props = { text: string; categoryId: number | undefined };

/** Opens the category's full list in place of the quiz: "back" doesn't lead to the quiz again. */
export const CategoryButton = ({ text, categoryId: id }: Props) =>
  id ? (
    <Button
      variant="transparent"
      fullWidth={false}
      compactHorizontal
      onPress={() => returnTo('category', { screen: 'details', params: { id } })}
    >
      <Text text={text} weight="medium" variant="brand" />
    </Button>
  ) : null;
