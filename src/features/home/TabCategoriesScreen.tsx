import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const TabCategoriesScreen = () => <ComingSoonScreen />;

export default TabCategoriesScreen;
