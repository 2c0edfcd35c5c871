import type { World } from '../../world/world';
import { requireById } from '../ApiError';

export const requirePackage = ({ catalogue }: World, id: number) => requireById(catalogue.packages, id, 'Package');
