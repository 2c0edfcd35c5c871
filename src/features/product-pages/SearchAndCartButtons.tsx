import { openRoute } from '@/base/routes/navigation';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { CartBadge } from '@/entries/CartBadge';
import { useNavigateToCart } from '@/entries/useNavigateToCart';

/** The search and cart buttons in the header of each of these pages. */
export const SearchAndCartButtons = ({ isOverPicture }: { isOverPicture: boolean }) => {
  const cart = useNavigateToCart();
  const look = {
    buttonSize: 35,
    iconSize: 20,
    ...(isOverPicture
      ? ({ variant: 'glassDark', iconVariant: 'light' } as const)
      : ({ variant: 'transparent', iconVariant: 'primary' } as const)),
  };
  return (
    <>
      <IconButton to="search" onPress={() => openRoute('search', { screen: 'input', params: { focus: true } })}>
        <CircleIcon name="search" {...look} />
      </IconButton>
      <IconButton to="cart" onPress={cart.onPress}>
        <CircleIcon name="cart" {...look} />
        <CartBadge />
      </IconButton>
    </>
  );
};
