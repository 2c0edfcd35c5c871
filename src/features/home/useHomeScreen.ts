import { useHome } from '@/api/home/useHome';

/** The home with its feed, page by page. Its layout, `screen`, comes with the first page. */
export const useHomeScreen = () => {
  const home = useHome();
  const first = home.data?.pages[0];
  return { home, first, screen: first?.meta?.app_home_screen?.data?.attributes };
};
