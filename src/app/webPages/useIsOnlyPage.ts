import { useNavigationState } from '@react-navigation/native';

/** Whether a link opened this page at launch, with nothing beneath it. */
export const useIsOnlyPage = () => useNavigationState(({ routes }) => routes.length === 1);
