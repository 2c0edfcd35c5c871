import type { World } from '../../world/world';
import { found } from '../ApiError';

export const packageBy = ({ catalogue }: World, id: number) =>
  found(
    catalogue.packages.find((sold) => sold.id === id),
    'Package',
  );
