import { useHome } from '@/api/home/useHome';

/** The home as the marketplace sends it, page by page, and what it is laid out by. */
export const useHomeScreen = () => {
  const home = useHome();
  const first = home.data?.pages[0];
  return { home, first, screen: first?.meta?.app_home_screen?.data?.attributes };
};
