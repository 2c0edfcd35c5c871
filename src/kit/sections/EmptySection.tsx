import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';

export const EmptySection = () => <NoContentPlaceholder onPress={() => {}} />;
