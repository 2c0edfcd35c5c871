import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const SearchStack = () => <ComingSoonScreen />;

export default SearchStack;
