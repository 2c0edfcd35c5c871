import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const CategoryStack = () => <ComingSoonScreen />;

export default CategoryStack;
